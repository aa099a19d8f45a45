/*
 * Paints a 48 by 48 box in layers, with the ink rim under the face, then a tick if checked, or
 * else the inner shadow that input fields have.
 */
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>A box that is ticked or not.</summary>
public sealed record CheckPiece(bool Checked) : KitPiece(48, 48)
{
    public override void Draw(SKCanvas canvas)
    {
        canvas.FillRound(Area.Grow(3.5f), 17, Palette.Ink);
        using (var face = Checked
            ? Paints.Vertical(Area, KitColor.Green.Top, KitColor.Green.Bottom)
            : Paints.Vertical(Area, InputPiece.Deep, Palette.Paper))
        {
            canvas.Round(Area, 14, face);
        }
        if (Checked) LineSign.Check.Draw(canvas, 24.5f, 24, 11.5f, 8, 3.5f);
        else InputPiece.DrawInnerShadow(canvas, Area, 14);
    }
}
