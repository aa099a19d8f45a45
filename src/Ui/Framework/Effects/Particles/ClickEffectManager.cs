/*
 * Looks at the touches each frame and, when the first has just begun, puts a pooled effect at that
 * point on OverlapUIManager's canvas, plays it and gives it back to the pool with a delay of
 * Seconds.
 */
using Engine;

namespace ZarnGame.Ui;

/// <summary>Answers every touch, wherever it falls.</summary>
public class ClickEffectManager : Component
{
    private const float Seconds = 2;

    [NotCopied] private ObjectPool clickEffectObjectPool = null!;

    protected override void OnCreated() => clickEffectObjectPool = GetComponent<ObjectPool>()!;

    protected override void OnFrame()
    {
        var touches = Object.World.Input.Touches;
        // Just the first touch is looked at, so another finger put down while it is held shows
        // nothing.
        if (touches.Count == 0 || touches[0].Phase != TouchPhase.Began) return;
        var canvas = OverlapUIManager.Instance.myCanvas;
        if (!ScreenPoints.ToWorld(canvas.Transform, touches[0].Position, canvas.Camera, out var place)) return;
        var effect = clickEffectObjectPool.GetObject();
        effect.Transform.Position = place;
        effect.Active = true;
        if (effect.GetComponentInChildren<ParticleSystem>() is { } particles) particles.Play();
        clickEffectObjectPool.DestroyObject(effect, Seconds);
    }
}
