using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>What a decoration's icon lies on: a plate in its rarity's colour, or the rays that shine on that plate.</summary>
internal sealed record RarityBackPiece(SKColor Tint, bool IsRays) : KitPiece(200, 200)
{
    private const float Radius = 30;
    private const float Outline = 4;

    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        var plate = Area.Grow(-Outline);
        if (!IsRays)
        {
            var face = new Slab(Tint.Lighter(.72f), Tint.Lighter(.3f), Tint.Darker(.3f)) { Radius = Radius, Outline = Outline, Lip = 9 }.Draw(canvas, plate);
            canvas.Glow(face.MidX, face.MidY, Width * .45f, Palette.White, .5f);
            return;
        }
        using var clip = canvas.Within(plate.Above(9), Radius);
        using var light = Paints.Fill(Palette.White.Opacity(.28f));
        canvas.Rays(new(plate.MidX, plate.MidY), 12, Width, .13f, light);
    }
}
