/*
 * Draws progress as a bar and an optional "count/limit" text. The main bar and the one beneath it
 * both go through Show, which turns the count into a share of the range and moves the fill's right
 * edge by it. Only the main bar then decides whether the flash is on and whether the bar shines.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Ui;

/// <summary>How many of how many: a bar whose right edge is pulled in.</summary>
[NeedsRect]
public partial class NotFilledImgProgressBarPanel : Component
{
    [Part] public RectTransform scrollImageRect = null!;

    /// <summary>A second value, drawn under the first.</summary>
    public RectTransform? scrollImageRectUnderneath;
    public Image? scrollUnderneathImage;
    public Text? pieceText;

    /// <summary>The count shown last.</summary>
    [NotCopied] public double numerator;
    [NotCopied] private bool isFull;

    /// <param name="canLevelUp">A full bar flashes.</param>
    /// <param name="baseNumerator">The count at which the bar is empty.</param>
    /// <param name="addEnergy">The bar shines for a moment.</param>
    public void UpdateBar(double numerator, int denominator, bool canLevelUp = false, bool showDenominator = true,
        int baseNumerator = 0, bool alsoUpdateText = true, bool addEnergy = false)
    {
        Show(scrollImageRect, numerator, ref denominator, showDenominator, baseNumerator, alsoUpdateText);
        // Show may have raised denominator through the ref, so fullness is judged against the same
        // limit that the bar and the text used.
        isFull = numerator >= denominator && canLevelUp;
        if (barFlash != null) barFlash.Object.Active = isFull;
        if (addEnergy) Shine();
    }

    public void UpdateUnderneathBar(int numerator, int denominator, bool canLevelUp = false,
        bool showDenominator = true, int baseNumerator = 0, bool alsoUpdateText = false)
    {
        if (scrollUnderneathImage != null && scrollImageRectUnderneath != null)
        {
            Show(scrollImageRectUnderneath, numerator, ref denominator, showDenominator, baseNumerator, alsoUpdateText);
        }
    }

    public void SetUnderneathBarImage(Sprite? sprite, SkiaSharp.SKColor color)
    {
        if (scrollUnderneathImage != null)
        {
            scrollUnderneathImage.Sprite = sprite;
            scrollUnderneathImage.Color = color;
        }
    }

    public void SetText(string text)
    {
        if (pieceText != null) pieceText.Content = text;
    }

    private void Show(RectTransform fill, double count, ref int denominator, bool showDenominator, int from, bool writes)
    {
        // An empty range is widened by one to keep the division below from dividing by zero: with
        // 0 of 0 the bar is empty and the text reads "0/1".
        if (denominator == from) denominator++;
        var share = Math.Clamp((count - from) / (denominator - from), 0, 1);
        // The offset is zero for a full bar and minus the whole width for an empty one. Count 30
        // from 20 to 60 gives a share of 0.25, so at width 200 the edge moves to -150.
        fill.OffsetMax = new Vector2((float)(share - 1) * Object.Rect.Width, fill.OffsetMax.Y);
        // Without writing, numerator also keeps its old value, so it stays in step with the text.
        if (!writes) return;
        numerator = count;
        // Rounding down keeps 9.9 of 10 from reading "10/10" before the bar is full.
        SetText(showDenominator ? $"{Math.Floor(count):0}/{denominator}" : $"{Math.Floor(count):0}");
    }
}
