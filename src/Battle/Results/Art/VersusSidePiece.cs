using SkiaSharp;

namespace ZarnGame.Battle;

/// <summary>One half of the versus screen: rays in a side's colour, cut diagonally where it meets the other half.</summary>
public sealed record VersusSidePiece(float Width, float Height, KitColor Color, bool IsRight) : KitPiece(Width, Height)
{
    /// <summary>Horizontal distance between the two ends of the diagonal edge. The halves overlap by this much.</summary>
    private const float Slant = 240;

    public override float Reach => 0;

    public override float Detail => 1;

    public override void Draw(SKCanvas canvas)
    {
        var (top, bottom) = IsRight ? (new SKPoint(Slant, 0), new SKPoint(0, Height)) : (new SKPoint(Width, 0), new SKPoint(Width - Slant, Height));
        var outer = IsRight ? Width : 0;
        var center = new SKPoint((Width + (IsRight ? Slant : -Slant) / 2) / 2, Height * .46f);
        var radius = Math.Max(Width, Height) * .82f;

        using var shape = CanvasShapes.Polygon(new(outer, 0), top, bottom, new(outer, Height));
        using var clip = canvas.Within(shape);
        SKColor[] sky = [Color.Top.Lighter(.45f), Color.Top, Color.Bottom, Color.Lip, Color.Lip.Mix(Palette.Night9, .7f)];
        using (var air = Paints.Radial(center, radius, sky, [0, .2f, .44f, .72f, 1])) canvas.DrawRect(Area, air);
        var light = Color.Top.Lighter(.4f);
        using (var ray = Paints.Radial(center, radius, [light.Opacity(.5f), light.Opacity(.24f), light.Opacity(0)])) canvas.Rays(center, 14, radius, .2f, ray);
        canvas.Glow(center.X, center.Y, radius * .4f, Palette.White, .55f);
        using (var shine = Paints.Line(light, 30)) canvas.DrawLine(top, bottom, shine);
        using (var edge = Paints.Line(Palette.Ink, 16)) canvas.DrawLine(top, bottom, edge);
    }
}
