/*
 * Paints the back of a card in the size of CardPiece, from the shadow up to the die. Each filled
 * layer covers the middle of the one before and leaves a band of it visible, so the order and the
 * shrinking sizes belong together.
 */
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>The back of a card: a golden rim around a night field with the die.</summary>
public sealed record CardBackPiece() : KitPiece(CardPiece.CardWidth, CardPiece.CardHeight)
{
    public override void Draw(SKCanvas canvas)
    {
        canvas.SoftShadow(Area.Move(0, 10), 24, Palette.Ink.Opacity(.4f), 9);
        canvas.FillRound(Area.Grow(6), 28, Palette.Ink);
        using (var rim = Paints.Vertical(Area, new(0xFFFFE79A), new(0xFFF2A02E))) canvas.Round(Area, 22, rim);

        // Shrinks the card by 14 on each side; the ink around the field takes 3 of them, which
        // leaves 11 of gold.
        var field = Area.Grow(-14);
        canvas.FillRound(field.Grow(3), 16, Palette.Ink);
        using (var night = Paints.Radial(new(Area.MidX, Area.MidY), 210, [new(0xFF7E62E8), new(0xFF3F2C8A)])) canvas.Round(field, 14, night);
        using (canvas.Within(field, 14))
        {
            using var stripe = Paints.Line(Palette.White.Opacity(.1f), 12);
            // Each line runs 400 across and 400 down, so the stripes slant at 45 degrees; the clip
            // cuts their ends.
            for (var x = -432; x <= 432; x += 44) canvas.DrawLine(x - 80, -32, x + 320, 368, stripe);
        }
        using (var ring = Paints.Line(Palette.Gold, 6)) canvas.DrawCircle(Area.MidX, Area.MidY, 66, ring);
        using (canvas.Placed(Area.MidX, Area.MidY, 1, 45)) IconLibrary.DrawSign(canvas, "dice-six-faces-five", 0, 0, 88, Palette.Gold);
    }
}
