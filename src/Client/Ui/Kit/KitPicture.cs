using SkiaSharp;

namespace ZarnGame;

/// <summary>A drawn piece with all that reaches beyond its rectangle.</summary>
/// <param name="Reach">How far the picture goes beyond the piece's rectangle, in units of the interface.</param>
/// <param name="Scale">Pixels for each of these units.</param>
/// <param name="Seam">The column of pixels that is stretched to make the piece wider.</param>
/// <param name="Rows">The rows that are stretched to make it higher, from the first to the one behind the last; none when it has its own height.</param>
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
        else canvas.DrawImage(Image, whole, Engine.Brush.Smooth, paint);
    }
}
