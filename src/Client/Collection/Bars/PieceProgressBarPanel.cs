using Engine;

namespace ZarnGame.Client;

/// <summary>The pieces that a player has of a card, against those that its next level needs. A full bar is green and gleams.</summary>
[NeedsRect]
public class PieceProgressBarPanel : Component
{
    [Part] public Image scrollImage = null!;
    [Part] public Text pieceText = null!;
    public Image? barFlash;
    public SceneObject? arrowImage;
    public float barFlashSpeed = 1;
    public float barFlashInterval = 1.5f;

    [NotCopied] private LightSweep? sweep;

    public bool canLevelUp { get; private set; }

    private bool IsFull => scrollImage.FillAmount == 1;

    /// <summary>The share of a piece bar that is filled; all of it if nothing is needed.</summary>
    public static float ShareOf(float pieces, int needed) => needed <= 0 ? 1 : Math.Clamp(pieces / needed, 0, 1);

    public void UpdateBar(int numerator, int denominator, bool canLevelUp, bool alwaysUseWhiteBar = false) =>
        Show($"{numerator}/{denominator}", ShareOf(numerator, denominator), canLevelUp, alwaysUseWhiteBar);

    /// <summary>For a card at its top level.</summary>
    /// <param name="max"><c>null</c> for "MAX" in the player's language.</param>
    public void UpdateMaxBar(string? max = null) => Show(max ?? Localizer.GetLocalization("UICardInfo", "MaxBar"), 1, canRise: false, isWhite: false);

    protected override void OnFrame()
    {
        if (IsFull) sweep?.Step(barFlashSpeed, barFlashInterval);
    }

    private void Show(string text, float share, bool canRise, bool isWhite)
    {
        canLevelUp = canRise;
        pieceText.Content = text;
        scrollImage.FillAmount = share;
        scrollImage.Sprite = StaticDataGetter.LoadScrollBarImage(isWhite ? "White" : IsFull ? "Green" : "Blue");
        CardLooks.Show(arrowImage, IsFull && canRise);
        CardLooks.Show(barFlash, IsFull);
        if (IsFull && barFlash != null) (sweep ??= new LightSweep(barFlash, Object.Rect)).Restart();
    }
}
