using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>Derives one colour from another, so that a drawing needs few base colours.</summary>
public static class ColorMixing
{
    /// <summary>This colour with a share (0 to 1) of another; their opacities mix too.</summary>
    public static SKColor Mix(this SKColor color, SKColor other, float share) => new(
        Between(color.Red, other.Red, share),
        Between(color.Green, other.Green, share),
        Between(color.Blue, other.Blue, share),
        Between(color.Alpha, other.Alpha, share));

    public static SKColor Lighter(this SKColor color, float share) =>
        color.Mix(Palette.White.WithAlpha(color.Alpha), share);

    /// <summary>Darker means closer to ink, never to black.</summary>
    public static SKColor Darker(this SKColor color, float share) =>
        color.Mix(Palette.Ink.WithAlpha(color.Alpha), share);

    /// <summary>Lighter by a share of white, but as colourful as before: light on dark things, which white turns grey.</summary>
    public static SKColor Brighter(this SKColor color, float share)
    {
        color.ToHsl(out var hue, out var saturation, out var light);
        return SKColor.FromHsl(hue, saturation, light + (100 - light) * share, color.Alpha);
    }

    public static SKColor Opacity(this SKColor color, float opacity) =>
        color.WithAlpha((byte)MathF.Round(255 * Math.Clamp(opacity, 0, 1)));

    private static byte Between(byte from, byte to, float share) =>
        (byte)Math.Clamp(MathF.Round(from + (to - from) * share), 0, 255);
}
