using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>Soft rays around a bright middle, to be turned behind a reward.</summary>
public sealed record LightPiece(float Size) : KitPiece(Size, Size)
{
    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        var center = new SKPoint(Size / 2, Size / 2);
        var light = new SKColor(0xFFFFF8DC);
        using var ray = Paints.Radial(center, Size / 2, [light.Opacity(.8f), light.Opacity(.35f), light.Opacity(0)], [0, .5f, 1]);
        canvas.Rays(center, 12, Size / 2, .22f, ray, 0);
        canvas.Glow(center.X, center.Y, Size * .36f, Palette.White, .7f);
    }
}
