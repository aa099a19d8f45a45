using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>A field to write in; a golden ring tells that it has the keyboard.</summary>
public sealed record InputPiece(float Width, float Height = 54, bool Focused = false) : KitPiece(Width, Height)
{
    private const float Radius = 17;
    private static readonly SKColor Ring = new(0xFFFFD95E);

    /// <summary>The shaded top of things that paper is sunken for.</summary>
    internal static readonly SKColor Deep = new(0xFFF3E2C2);

    public override float? Seam => Radius + 12;

    public override void Draw(SKCanvas canvas)
    {
        if (Focused)
        {
            using var ring = Paints.Line(Ring, 6);
            canvas.Round(Area.Grow(6), Radius + 5, ring);
        }
        canvas.FillRound(Area.Grow(3.5f), Radius + 3, Palette.Ink);
        using (var face = Paints.Vertical(Area, Deep, Palette.Paper)) canvas.Round(Area, Radius, face);
        DrawInnerShadow(canvas, Area, Radius);
    }

    internal static void DrawInnerShadow(SKCanvas canvas, SKRect area, float radius)
    {
        using (canvas.Within(area, radius))
        {
            using var shadow = Paints.Line(new SKColor(0xFFB98A4E).Opacity(.55f), 7).Blurred(3);
            canvas.Round(new(area.Left - 3, area.Top - 2, area.Right + 3, area.Bottom + 14), radius, shadow);
        }
    }
}
