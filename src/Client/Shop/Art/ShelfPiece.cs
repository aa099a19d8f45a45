using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>The wooden board that a row of goods stands on.</summary>
public sealed record ShelfPiece(float Width, float Height) : KitPiece(Width, Height)
{
    public override float? Seam => 16;

    public override void Draw(SKCanvas canvas)
    {
        var wood = new Slab(new(0xFFF7C98B), new(0xFFE09A5A), new(0xFFB0693F)) { Radius = 10, Lip = 8, Shadow = .4f, ShadowDown = 8 };
        canvas.LightEdge(wood.Draw(canvas, Area), wood.Radius, 2, Palette.White, .6f, 0, Height);
    }
}
