/*
 * Draws a card back as layers, from the ink outline up to the question mark, in units of a 140
 * square around the origin.
 */
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>The back of an unknown card in the colours of its rarity, as high as its square.</summary>
public sealed record MysteryCardPiece(CardFrame Frame, float Size) : KitPiece(Size, Size)
{
    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        // At Size 280 the scale is 2, so the card of 92 by 128 comes out as 184 by 256.
        using var restore = canvas.Placed(Size / 2, Size / 2, Size / 140);
        var card = Rects.Around(0, 0, 92, 128);
        canvas.FillRound(card.Grow(5), 17, Palette.Ink);
        using (var face = Paints.Vertical(card, Frame.Light, Frame.Main)) canvas.Round(card, 12, face);
        var window = card.Grow(-8);
        using (var inside = Paints.Vertical(window, Frame.Main, Frame.Lip)) canvas.Round(window, 7, inside);
        // The rays reach 90 from the middle, past the window's corners, so they need the clip.
        using (canvas.Within(window, 7))
        using (var ray = Paints.Fill(Palette.White.Opacity(.16f)))
            canvas.Rays(new(0, 0), 10, 90, .3f, ray, .1f);
        canvas.DrawLineCentered("?", 0, -2, TextStyles.Title with { Size = 70 });
    }
}
