using Engine;

namespace ZarnGame.Unseen;

/// <summary>
/// Lets a canvas of the world fit on screens that are narrower than the usual one. Canvases of the screen fit by
/// themselves.
/// </summary>
[NeedsRect]
public class CanvasAutoAdjust : Component
{
    public bool adjustOnAwake = true;

    public void adjust()
    {
        var usual = Canvas.ReferenceSize.X / Canvas.ReferenceSize.Y;
        var aspect = Object.World.Screen.Aspect;
        if (GetComponent<Canvas>() is { Mode: CanvasMode.World } && usual > aspect) Transform.LocalScale *= aspect / usual;
    }

    protected override void OnCreated()
    {
        if (adjustOnAwake) adjust();
    }
}
