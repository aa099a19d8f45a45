using SkiaSharp;

namespace Engine;

/// <summary>Draws a sprite in nine parts, so that its corners keep their shape at every size.</summary>
internal sealed class SlicedPicture(Sprite sprite)
{
    private readonly SKLattice lattice = new()
    {
        Bounds = SKRectI.Round(sprite.Area),
        XDivs = [(int)MathF.Round(sprite.Area.Left + sprite.Border.Left), (int)MathF.Round(sprite.Area.Right - sprite.Border.Right)],
        YDivs = [(int)MathF.Round(sprite.Area.Top + sprite.Border.Top), (int)MathF.Round(sprite.Area.Bottom - sprite.Border.Bottom)],
    };

    public void Draw(Brush brush, SKImage picture, SKRect area)
    {
        // The corners are drawn pixel for pixel, so the canvas brings them to their size.
        var scale = 100 / sprite.PixelsPerUnit;
        brush.Canvas.Translate(area.Left, area.Top);
        brush.Canvas.Scale(scale);
        brush.Canvas.DrawImageLattice(picture, lattice, new SKRect(0, 0, area.Width / scale, area.Height / scale), SKFilterMode.Linear, brush.Paint);
    }
}
