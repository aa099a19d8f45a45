using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>The bar that main screens end in. The open tab stands on it as a <see cref="MainTabPiece"/>.</summary>
public sealed record TabBarPiece(float Width, float Height = 108) : KitPiece(Width, Height)
{
    public override float Reach => 26;

    public override float? Seam => 4;

    public override void Draw(SKCanvas canvas)
    {
        var above = Rects.At(0, -26, Width, 26);
        using (var shadow = Paints.Vertical(above, Palette.Ink.Opacity(0), Palette.Ink.Opacity(.5f))) canvas.DrawRect(above, shadow);
        using (var line = Paints.Fill(Palette.Ink)) canvas.DrawRect(Rects.At(0, -4, Width, Height + 4), line);
        using (var face = Paints.Vertical(Area, new(0xFF5A45A8), new(0xFF34246F))) canvas.DrawRect(Area, face);
        using var light = Paints.Fill(Palette.Lilac.Opacity(.5f));
        canvas.DrawRect(Rects.At(0, 0, Width, 3), light);
    }
}
