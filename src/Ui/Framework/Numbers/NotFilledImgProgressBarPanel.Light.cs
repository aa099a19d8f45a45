/*
 * Drives two light effects of the progress bar from OnFrame. While the bar is full, Sweep carries
 * the flash across it. The shine is a small state machine: Shine starts or prolongs it, MoveOn
 * turns the time spent in a state into opacity and size, and Enter changes the state and restarts
 * its time. An effect whose image is missing is skipped.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Ui;

/// <summary>A flash sweeps over the full bar, and the bar shines when it has gained something.</summary>
public partial class NotFilledImgProgressBarPanel
{
    public Image? barFlash;

    /// <summary>Bar widths per second.</summary>
    public float barFlashSpeed = 1;

    /// <summary>Seconds between two sweeps.</summary>
    public float barFlashInterval = 1.5f;
    [NotCopied] private float flashTime;

    public Graphic? shiningImage;
    public float fadeInTime = 0.3f;
    public float fadeOutTime = 0.3f;
    public float remainMaxTime = 0.06f;

    /// <summary>How much larger the bar is at full light.</summary>
    public float scaleRatio = 0.1f;
    [NotCopied] private float nowFadeInFadeOutUsedTime;

    [field: NotCopied]
    public ShinigState nowShineState { get; private set; }

    public enum ShinigState
    {
        Normal = 0,
        FadeIn = 1,
        Max = 2,
        FadeOut = 3,
    }

    protected override void OnFrame()
    {
        var time = Object.World.Clock.FrameTime;
        if (isFull && barFlash != null) Sweep(barFlash.Rect, time);
        if (shiningImage != null && nowShineState != ShinigState.Normal) MoveOn(time);
    }

    private void Sweep(RectTransform flash, float time)
    {
        var width = Object.Rect.Width;
        var place = flash.AnchoredPosition;
        // At width 200 and speed 1, a frame of 0.02 seconds moves the flash by 4. Past the width
        // it waits, and flashTime grows only then; after the interval it starts again one flash
        // width left of zero.
        if (place.X < width) flash.AnchoredPosition = place with { X = place.X + (width * time * barFlashSpeed) };
        else if ((flashTime += time) > barFlashInterval)
        {
            flashTime = 0;
            flash.AnchoredPosition = place with { X = -flash.Width };
        }
    }

    /// <summary>More energy on the way keeps the light at its height.</summary>
    private void Shine()
    {
        // During FadeIn and FadeOut a call changes nothing, and the pulse runs on.
        if (nowShineState == ShinigState.Max) nowFadeInFadeOutUsedTime = 0;
        else if (nowShineState == ShinigState.Normal) Enter(ShinigState.FadeIn);
    }

    private void MoveOn(float time)
    {
        nowFadeInFadeOutUsedTime += time;
        var (length, next) = nowShineState switch
        {
            ShinigState.FadeIn => (fadeInTime, ShinigState.Max),
            ShinigState.Max => (remainMaxTime, ShinigState.FadeOut),
            _ => (fadeOutTime, ShinigState.Normal),
        };
        // A length of zero or less ends the state at once and avoids a division by zero. In
        // FadeIn, 0.15 of 0.3 seconds gives a share of 0.5, so alpha 127 and, with a scaleRatio of
        // 0.1, size 1.05.
        var share = length > 0 ? Math.Min(nowFadeInFadeOutUsedTime / length, 1) : 1;
        var light = nowShineState switch { ShinigState.FadeIn => share, ShinigState.Max => 1, _ => 1 - share };
        shiningImage!.Color = shiningImage.Color.WithAlpha((byte)(light * 255));
        // Overwrites any other scale while the light is on. FadeOut ends with light 0, which
        // brings the size back to exactly 1.
        Transform.LocalScale = Vector3.One * (1 + (light * scaleRatio));
        // Time left over isn't carried into the next state, so each state takes at least one
        // frame.
        if (share >= 1) Enter(next);
    }

    private void Enter(ShinigState state)
    {
        nowShineState = state;
        nowFadeInFadeOutUsedTime = 0;
    }
}
