using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>Moves a hand from one <see cref="GuideTargets">target</see> to another again and again, and rings the second. The parameters name them.</summary>
[NeedsRect]
public class Tutorial_DragGuide : Tutorial_SubFunctionBase
{
    private const float Seconds = 1.6f;

    /// <summary>The hand rests at its goal for the remaining share.</summary>
    private const float MovingShare = 0.7f;

    [Part] public RectTransform hand = null!;
    [Part] public RectTransform ring = null!;

    [NotCopied] private (string From, string To) targets = ("", "");

    /// <summary>In screen pixels; <c>null</c> while one of the ends isn't shown.</summary>
    public (Vector2 From, Vector2 To)? Way => MiddleOf(targets.From) is { } from && MiddleOf(targets.To) is { } to ? (from, to) : null;

    public override void RunFunctions(string param1, string param2, string param3, List<TutorialActionData> triggerActions)
    {
        base.RunFunctions(param1, param2, param3, triggerActions);
        targets = (param1, param2);
        OnLateFrame();
    }

    protected override void OnLateFrame()
    {
        var way = Way;
        hand.Object.Active = ring.Object.Active = way is not null;
        if (way is not var (from, to)) return;
        var share = Math.Min((float)(Clock.GameTime % Seconds) / Seconds / MovingShare, 1);
        hand.AnchoredPosition = ToLocal(Vector2.Lerp(from, to, share));
        ring.AnchoredPosition = ToLocal(to);
    }

    private static Vector2? MiddleOf(string target) => GuideTargets.Find(target) is var (min, max) ? (min + max) / 2 : null;

    private Vector2 ToLocal(Vector2 point) =>
        ScreenPoints.ToLocal(Transform, point, Screens.myCanvas.Camera, out var local) ? local : default;
}
