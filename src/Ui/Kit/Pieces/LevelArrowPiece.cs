using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>The arrow at the end of a card's bar of pieces; green when the next level can be had.</summary>
public sealed record LevelArrowPiece(bool Full) : KitPiece(38, 39)
{
    private static readonly SKPath Shape = SvgPaths.Get("M19,0L38,22L28,22L28,39L10,39L10,22L0,22Z");

    public override float Reach => 5;

    public override void Draw(SKCanvas canvas)
    {
        canvas.OutlinePath(Shape, Palette.Ink, 8);
        var (top, bottom) = Full ? (new SKColor(0xFFD9FF8A), KitColor.Green.Bottom) : (new SKColor(0xFFBFE2FF), KitColor.Blue.Bottom);
        using (var face = Paints.Vertical(Area, top, bottom)) canvas.DrawPath(Shape, face);
        using (canvas.Within(Shape))
        {
            using var light = Paints.FadingLine(4, 0, Palette.White.Opacity(.8f), Height * .7f, Palette.White.Opacity(0));
            canvas.DrawPath(Shape, light);
        }
    }
}
