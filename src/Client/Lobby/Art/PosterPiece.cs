/*
 * Paints from back to front: an ink plate, then a tinted sky, rays, the hero, the icon and
 * sparkles, which are all kept within the rounded face. Sky, rays, icon and sparkles share one
 * centre right of the middle, at 549 of 832.
 */
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>The banner of an announcement: a hero beside a large icon, on rays.</summary>
public sealed record PosterPiece(SKColor Tint, string Hero, ArtIcon Icon) : KitPiece(832, 300)
{
    private const float Radius = 28;

    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        // The face is 5 smaller on each side, which leaves the ink as a border.
        var face = Area.Grow(-5);
        canvas.FillRound(Area, Radius + 4, Palette.Ink);
        using var within = canvas.Within(face, Radius);
        var centre = new SKPoint(Width * .66f, Height / 2);
        using (var sky = Paints.Radial(centre, Width * .6f, [Tint.Lighter(.6f), Tint, Tint.Mix(Palette.Ink, .3f)])) canvas.DrawRect(face, sky);
        using (var ray = Paints.Fill(Palette.White.Opacity(.16f))) canvas.Rays(centre, 14, Width, .22f, ray, .1f);
        // Subtracting the height of 290 sets the hero on the face's lower edge.
        canvas.DrawPiece(new HeroPiece(450, 290, Hero, HeroCrop.Chest, HeroMood.Happy), 0, face.Bottom - 290);
        canvas.DrawToy(Icon, centre.X, centre.Y, 200, shadow: 8);
        canvas.Sparkle(centre.X + 150, 60, 26, Palette.White);
        canvas.Sparkle(centre.X - 130, 236, 16, Palette.White);
        canvas.Sparkle(centre.X + 200, 226, 14, Palette.White);
    }
}
