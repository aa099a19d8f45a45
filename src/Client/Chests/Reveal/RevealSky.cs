using Engine;

namespace ZarnGame.Client;

/// <summary>The light behind a reveal. It takes the colour of each card's rarity, and rare cards get a fanfare and confetti.</summary>
[NeedsRect]
public class RevealSky : Component
{
    [Part] private Image sky = null!;

    /// <summary>The sky before the last change, while it fades out.</summary>
    [Part] private Image fading = null!;
    [Part] private List<ParticleSystem> confetti = [];

    [NotCopied] private long celebratedInFrame = -1;

    public void Calm() => Tint(CardRarityType.normal);

    public void Celebrate(CardRarityType rarity)
    {
        // The two cards of a choice turn over together.
        if (celebratedInFrame == Clock.FrameCount) return;
        celebratedInFrame = Clock.FrameCount;
        Tint(ChestRewardFunction.Rarities.Contains(rarity) ? rarity : CardRarityType.normal);
        var isGrand = rarity is CardRarityType.epic or CardRarityType.character or CardRarityType.legendary;
        if (isGrand) ThrowConfetti();
        if (isGrand || rarity is CardRarityType.None or CardRarityType.rare)
            AudioManager.Instance.PlaySound(
                rarity == CardRarityType.legendary ? "RevealLegendary" : isGrand ? "RevealEpic" : rarity == CardRarityType.rare ? "RevealRare" : "Coin");
    }

    public void ThrowConfetti()
    {
        foreach (var burst in confetti) burst.Play();
    }

    private void Tint(CardRarityType rarity)
    {
        var picture = GameSprites.Get($"Sprite/Reveal/Sky/{rarity}");
        if (sky.Sprite == picture) return;
        fading.Object.KillTweens();
        fading.Sprite = sky.Sprite;
        fading.Color = SkiaSharp.SKColors.White;
        fading.Enabled = true;
        sky.Sprite = picture;
        fading.TweenAlpha(0, .25f).Then(() => fading.Enabled = false);
    }
}
