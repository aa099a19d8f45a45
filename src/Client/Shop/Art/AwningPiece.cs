/*
 * Draws the cloth as 19 equal flaps in two alternating colours, from back to front: shadows, ink
 * outlines, cloth, and a pale highlight along the top.
 */
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>The striped cloth over the shop's shelves, with a scalloped edge.</summary>
public sealed record AwningPiece(float Width, float Height, SKColor Tint, SKColor Second) : KitPiece(Width, Height)
{
    private const int Stripes = 19;
    private const float Margin = 8;

    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        // The flaps share what the two margins leave: a width of 966 gives (966 - 16) / 19 = 50
        // for each.
        var width = (Width - 2 * Margin) / Stripes;
        var flaps = Enumerable.Range(0, Stripes).Select(i => Rects.At(Margin + i * width, Margin, width, Height - 3 * Margin)).ToList();
        // All shadows and outlines come before any cloth, so that no flap darkens its neighbour.
        foreach (var flap in flaps) canvas.SoftShadow(flap.Move(0, 8), width / 2, Palette.Ink.Opacity(.35f), 4);
        foreach (var flap in flaps) canvas.FillRound(flap.Grow(4), width / 2 + 4, Palette.Ink);
        var rail = Rects.At(Margin, Margin, Width - 2 * Margin, Height * .5f);
        canvas.FillRound(rail.Grow(4), 22, Palette.Ink);
        foreach (var (index, flap) in flaps.Index())
        {
            var color = index % 2 == 0 ? Tint : Second;
            using var cloth = Paints.Vertical(flap, color.Lighter(.2f), color.Darker(.08f));
            canvas.Round(flap, width / 2, cloth);
            // Squares off the round upper corners inside the rail; the extra half unit covers the
            // seam to the next flap.
            using (canvas.Within(rail, 18)) canvas.DrawRect(flap.Left, flap.Top, flap.Width + .5f, rail.Height, cloth);
        }
        canvas.FillRound(Rects.At(Margin + 14, Margin + 6, rail.Width - 28, 12), 6, Palette.White.Opacity(.3f));
    }
}
