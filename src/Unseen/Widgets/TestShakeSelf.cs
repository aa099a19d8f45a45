/*
 * Moves the rectangle of its own object to small random offsets for a short time, then puts it
 * back to zero. A call of shake only sets a flag; OnFrame does the work, counting shakeTime down
 * and taking a new offset whenever more than 1 / fps seconds have gathered. Reset copies the
 * public settings into the working fields, at the start and after a shake.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Unseen;

/// <summary>A short tremble of its own rectangle, a few times per second.</summary>
[NeedsRect]
public class TestShakeSelf : Component
{
    public float shakeLevel = 3;
    public float setShakeTime = 0.2f;
    public float shakeFps = 45;
    [NotCopied] private float fps;
    [NotCopied] private float shakeTime;
    [NotCopied] private float frameTime;
    [NotCopied] private float shakeDelta = 0.005f;
    [NotCopied] private bool isshakeCamera;

    /// <summary>
    /// A call during a shake doesn't lengthen it, since shakeTime is refilled only by Reset.
    /// </summary>
    public void shake() => isshakeCamera = true;

    protected override void OnStarted() => Reset();

    protected override void OnFrame()
    {
        if (!isshakeCamera || shakeTime <= 0) return;
        shakeTime -= Clock.FrameTime;
        if (shakeTime <= 0)
        {
            Object.Rect.AnchoredPosition = Vector2.Zero;
            isshakeCamera = false;
            Reset();
            return;
        }
        frameTime += Clock.FrameTime;
        // At 45 per second the wait is about 0.022 seconds.
        if (frameTime <= 1 / fps) return;
        frameTime = 0;
        Object.Rect.AnchoredPosition = new Vector2(Step(), Step());

        float Step() => shakeDelta * ((shakeLevel * Object.World.Random.Next(-1, 1)) - 1);
    }

    private void Reset()
    {
        fps = shakeFps;
        shakeTime = setShakeTime;
        // More than 1 / 45, so with the default rate a shake moves on its first frame.
        frameTime = 0.03f;
        shakeDelta = 0.005f;
    }
}
