using Engine;

namespace ZarnGame.Battle;

/// <summary>Keeps the board's whole width in view when the window changes its shape during a battle.</summary>
public class BoardFraming : Component
{
    private const float UsualAspect = 16f / 9;

    /// <summary>The factor that the cameras' sizes already contain.</summary>
    [NotCopied] private float widening;

    private float WantedWidening => Math.Max(1, UsualAspect / Object.World.Screen.Aspect);

    protected override void OnCreated() => widening = WantedWidening;

    protected override void OnFrame()
    {
        var wanted = WantedWidening;
        if (wanted == widening) return;

        foreach (var camera in GetComponent<CameraGroup>()!.OneView) camera.OrthographicSize *= wanted / widening;
        widening = wanted;
    }
}
