using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>The open tab of the tab bar: higher than the bar, and running out of the screen below.</summary>
public sealed record MainTabPiece(float Width, float Height = 142) : KitPiece(Width, Height)
{
    private const float Radius = 30;
    private static readonly SKColor[] Colors = [KitColor.Violet.Top, KitColor.Violet.Bottom, new(0xFF5636B8)];

    public override float? Seam => Radius + 4;

    public override void Draw(SKCanvas canvas)
    {
        var body = new SKRect(0, 0, Width, Height + Radius + 10);
        canvas.SoftShadow(body, Radius, Palette.Ink.Opacity(.5f), 10);
        canvas.FillRound(body.Grow(5), Radius + 4, Palette.Ink);
        using (var face = Paints.VerticalSteps(body, Colors, [0, .5f, 1])) canvas.Round(body, Radius, face);
        canvas.LightEdge(body, Radius, 4, Palette.White, .8f, 0, 90);
    }
}
