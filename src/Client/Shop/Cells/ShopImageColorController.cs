/*
 * Switches the images below its object between grey and normal through their material, and the
 * listed texts through their colour. The texts' first colours are kept so that a later
 * SetGray(false) can bring them back.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>Greys out or restores the pictures below it, and the chosen texts.</summary>
public class ShopImageColorController : Component
{
    public bool useGray = true;
    public List<Image> notAffectImages = [];
    public List<Text> AffectText = [];

    [NotCopied] private List<SKColor>? originColor;

    public void SetGray(bool isGray)
    {
        if (!useGray) return;
        foreach (var image in Object.GetComponentsInChildren<Image>(includeInactive: true).Except(notAffectImages)) image.Material = CardLooks.Tone(isGray);
        // The colours are captured once, before any is overwritten; capturing them again after
        // greying would make grey the colour to restore. Zip pairs by index, so a text appended to
        // AffectText later is left alone.
        originColor ??= AffectText.ConvertAll(static text => text.Color);
        foreach (var (text, color) in AffectText.Zip(originColor)) text.Color = isGray ? makeGrayColor(color) : color;
    }

    private static SKColor makeGrayColor(SKColor color)
    {
        // The sum is an int, so it can't overflow a byte: (255, 232, 168) gives 655 / 3 = 218 for
        // each channel.
        var mean = (byte)((color.Red + color.Green + color.Blue) / 3);
        return new(mean, mean, mean, color.Alpha);
    }
}
