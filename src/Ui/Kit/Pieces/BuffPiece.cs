using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>A small plate with the icon of an effect; the disc at its lower right holds how long it lasts.</summary>
public sealed record BuffPiece(ArtIcon Icon, bool HasCount = true) : KitPiece(42, 42)
{
    private static readonly SKColor Top = new(0xFF8E78E8);
    private static readonly SKColor Bottom = new(0xFF5238A6);

    /// <summary>The middle of the disc for the count.</summary>
    public static readonly SKPoint CountCenter = new(38, 36);

    public override float Reach => 12;

    public override void Draw(SKCanvas canvas)
    {
        canvas.FillRound(Area.Grow(3), 15, Palette.Ink);
        using (var face = Paints.Vertical(Area, Top, Bottom)) canvas.Round(Area, 12, face);
        canvas.LightEdge(Area, 12, 1.5f, Palette.Lilac, .7f, 0, 30);
        canvas.DrawToy(Icon, 21, 21, 32);
        if (HasCount) canvas.FillCircle(CountCenter.X, CountCenter.Y, 12, Palette.Ink);
    }
}
