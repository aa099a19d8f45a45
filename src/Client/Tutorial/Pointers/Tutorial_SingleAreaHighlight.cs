using System.Numerics;
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>Darkens everything but one rectangle, and decides on which side of its edge clicks reach the screen below.</summary>
[NeedsRect]
public class Tutorial_SingleAreaHighlight : Tutorial_SubFunctionBase
{
    /// <summary>Beyond the edge of any window, so that the frame follows the area's anchors without being measured.</summary>
    private const float Reach = 8000;

    public Image? highlightArea;
    public bool isClickBlock_Highlight;
    public SKColor highlightColor = new(255, 255, 255, 0);
    public bool isClickBlock_Outer = true;
    public SKColor outerColor = new(0x1C, 0x12, 0x40, 0x88);
    public List<SceneObject> activeObjs = [];

    [NotCopied] private bool hasFrame;

    public override void RunFunctions(string param1, string param2, string param3, List<TutorialActionData> triggerActions)
    {
        base.RunFunctions(param1, param2, param3, triggerActions);
        Object.Active = true;
        foreach (var thing in activeObjs) thing.Active = true;
        if (highlightArea == null || hasFrame) return;
        hasFrame = true;
        Paint(highlightArea, highlightColor, isClickBlock_Highlight);
        AddSide("up", new(0, 1), new(1, 1), new(0, 0), new(0, Reach));
        AddSide("down", new(0, 0), new(1, 0), new(0, -Reach), new(0, 0));
        AddSide("left", new(0, 0), new(0, 1), new(-Reach, -Reach), new(0, Reach));
        AddSide("right", new(1, 0), new(1, 1), new(0, -Reach), new(Reach, Reach));
        var edge = new SceneObject("Edge", highlightArea.Transform, rect: true);
        edge.Rect.AnchorMin = Vector2.Zero;
        edge.Rect.AnchorMax = Vector2.One;
        edge.Rect.Fill();
        edge.AddComponent(new HighlightEdge { Shade = outerColor, Reach = Reach, TakesHits = false });
    }

    private static void Paint(Image image, SKColor color, bool blocks)
    {
        image.Color = color;
        image.TakesHits = blocks;
        image.Blocks = blocks;
    }

    /// <summary>The sides only take clicks. Drawn one by one, they would show seams.</summary>
    private void AddSide(string name, Vector2 anchorMin, Vector2 anchorMax, Vector2 offsetMin, Vector2 offsetMax)
    {
        var side = new SceneObject(name, highlightArea!.Transform, rect: true);
        side.Rect.AnchorMin = anchorMin;
        side.Rect.AnchorMax = anchorMax;
        side.Rect.OffsetMin = offsetMin;
        side.Rect.OffsetMax = offsetMax;
        Paint(side.AddComponent<Image>(), SKColors.Transparent, isClickBlock_Outer);
    }
}
