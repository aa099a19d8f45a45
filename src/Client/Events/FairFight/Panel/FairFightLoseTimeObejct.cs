using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>One of the losses that a round allows: a heart, crossed out once it is lost.</summary>
[NeedsRect]
public class FairFightLoseTimeObejct : Component
{
    public float fadeInTime = 0.8f;

    [Part] private Image heart = null!;
    [Part] private Image cross = null!;

    /// <summary>Seconds of the fade so far.</summary>
    [NotCopied] private float passSec;

    public bool IsCrossed => cross.Object.Active;

    public void Init(bool isCrossed, bool shouldFadeIn)
    {
        cross.Object.Active = isCrossed;
        passSec = isCrossed && shouldFadeIn ? 0 : fadeInTime;
        Show();
    }

    protected override void OnFrame()
    {
        if (passSec >= fadeInTime) return;
        passSec += Clock.FrameTime;
        Show();
    }

    private void Show()
    {
        var share = IsCrossed ? Math.Min(passSec / fadeInTime, 1) : 0;
        cross.Color = SKColors.White.WithAlpha((byte)(255 * share));
        heart.Color = SKColors.White.WithAlpha((byte)(255 - 190 * share));
    }
}
