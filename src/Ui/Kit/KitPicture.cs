using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>A drawn piece including what reaches beyond its rectangle.</summary>
/// <param name="Reach">How far the picture extends beyond the piece's rectangle, in interface units.</param>
/// <param name="Scale">Pixels per interface unit.</param>
/// <param name="Seam">The pixel column that is stretched to make the piece wider.</param>
/// <param name="Rows">The range of rows stretched to make it higher, end exclusive; <c>null</c> if its height is fixed.</param>
public sealed record KitPicture(SKImage Image, float Reach, float Scale, int? Seam, int[] Rows)
{
    /// <summary>Draws the piece into its rectangle; what reaches beyond lies outside of it.</summary>
    public void Draw(SKCanvas canvas, SKRect area, SKPaint? paint = null)
    {
        using var placed = canvas.Placed(area.Left - Reach, area.Top - Reach, 1 / Scale);
        var whole = new SKRect(0, 0, (area.Width + 2 * Reach) * Scale, (area.Height + 2 * Reach) * Scale);
        if (Seam is { } seam)
        {
            SKLattice parts = new() { XDivs = [seam, seam + 1], YDivs = Rows };
            canvas.DrawImageLattice(Image, parts, whole, SKFilterMode.Linear, paint);
        }
        else canvas.DrawImage(Image, whole, Engine.Brush.SamplingAt(canvas.PixelsPerUnit()), paint);
    }
}
