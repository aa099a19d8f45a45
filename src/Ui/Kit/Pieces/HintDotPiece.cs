using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>The red mark on an upper right corner that calls for attention; wider where a number needs it.</summary>
public sealed record HintDotPiece(float Size = 34, float Width = 34) : KitPiece(Math.Max(Size, Width), Size)
{
    private static readonly SKColor Top = new(0xFFFF7A6E);

    public override float Reach => 12;

    public override float? Seam => Size / 2 + 2;

    public override void Draw(SKCanvas canvas)
    {
        canvas.SoftShadow(Area.Move(0, 3), Size, Palette.Ink.Opacity(.4f), 3);
        canvas.FillRound(Area.Grow(2.5f), Size, Palette.White);
        using (var face = Paints.Vertical(Area, Top, Palette.Bad)) canvas.Round(Area, Size, face);
        canvas.FillOval(Area.MidX, Size * .24f, Area.Width * .3f, Size * .13f, Palette.White.Opacity(.32f));
    }
}
