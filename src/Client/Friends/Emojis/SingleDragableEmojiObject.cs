using Engine;

namespace ZarnGame.Client;

/// <summary>The copy of an emoji that follows the pointer during a drag.</summary>
[NeedsRect]
public class SingleDragableEmojiObject : Component
{
    [Part] private SingleEmojiObject emoji = null!;

    public void Init(string emojiID)
    {
        emoji.InitialAtWait(0, emojiID, isHas: true);
        OnFrame();
    }

    protected override void OnFrame()
    {
        var canvas = Screens.myCanvas;
        ScreenPoints.ToWorld(canvas.Rect, Object.World.Input.PointerPosition, canvas.Camera, out var world);
        Transform.Position = world;
    }
}
