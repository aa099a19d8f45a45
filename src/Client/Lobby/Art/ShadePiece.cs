using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>Darkens the scene towards the lower edge, so that the controls there stand out.</summary>
public sealed record ShadePiece() : KitPiece(16, 280)
{
    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        using var shade = Paints.Vertical(Area, new SKColor(0xFF3B2A8C).Opacity(0), new SKColor(0xFF2F1F74).Opacity(.72f));
        canvas.DrawRect(Area, shade);
    }
}
