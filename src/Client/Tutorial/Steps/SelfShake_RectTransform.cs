using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>Shakes its object, less and less.</summary>
[NeedsRect]
public class SelfShake_RectTransform : Component
{
    public float shakeMagnitude = 2;

    /// <summary>The remaining seconds at which the offset is <see cref="shakeMagnitude"/>; a shorter shake begins weaker.</summary>
    public float shakeTime = 3;

    [NotCopied] public Action? ShakeFinishCallBack;
    [NotCopied] private float remainShakeTime;
    [NotCopied] private Vector2? initPos;

    /// <param name="magnitude">Replaces <see cref="shakeMagnitude"/> if it is above 0.</param>
    public void StartShake(float time, float magnitude)
    {
        remainShakeTime = time;
        initPos = initPos ?? Object.Rect.AnchoredPosition;
        if (magnitude > 0) shakeMagnitude = magnitude;
    }

    protected override void OnFrame()
    {
        if (initPos is not { } rest) return;
        remainShakeTime = Math.Max(0, remainShakeTime - Clock.FrameTime);
        var (sin, cos) = MathF.SinCos(Object.World.Random.Next(0, MathF.Tau));
        Object.Rect.AnchoredPosition = rest + (new Vector2(cos, sin) * Object.World.Random.Next(0, shakeMagnitude) * (remainShakeTime / shakeTime));
        if (remainShakeTime > 0) return;
        initPos = null;
        ShakeFinishCallBack?.Invoke();
    }
}
