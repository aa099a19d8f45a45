/*
 * Paints from back to front: an ink card, then, clipped to a slightly smaller face, the glow,
 * twelve rays, the name strip and a pale edge.
 */
using SkiaSharp;

namespace ZarnGame.Battle;

/// <summary>A tall card with rays in a player's colour, dark at the bottom where the name stands.</summary>
public sealed record BannerPiece(float Width, float Height, SKColor Tint) : KitPiece(Width, Height)
{
    private const float Outline = 6;
    private const float Radius = 36;
    private const float NameHeight = 176;

    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        var face = Area.Grow(-Outline);
        var center = new SKPoint(Width / 2, Height * .38f);
        // The outer radius is 42 against 36 for the face, so the border keeps its width around the
        // corners.
        canvas.FillRound(Area, Radius + Outline, Palette.Ink);
        using var clip = canvas.Within(face, Radius);
        using (var air = Paints.Radial(center, Height * .55f, [Tint.Lighter(.75f), Tint.Lighter(.2f), Tint.Mix(Palette.Ink, .15f)])) canvas.DrawRect(face, air);
        using (var ray = Paints.Fill(Palette.White.Opacity(.16f))) canvas.Rays(center, 12, Height, .24f, ray);
        var name = face with { Top = face.Bottom - NameHeight };
        // Starts 5 units above the strip, which then covers the rest, leaving a thin dark line.
        canvas.FillRound(name with { Top = name.Top - 5 }, 0, Palette.Ink);
        using (var night = Paints.Vertical(name, Palette.Night6, Palette.Night7)) canvas.DrawRect(name, night);
        // The clip still holds here and cuts off the outer half of this stroke.
        using var edge = Paints.Line(Palette.White.Opacity(.35f), 6);
        canvas.Round(face, Radius, edge);
    }
}
