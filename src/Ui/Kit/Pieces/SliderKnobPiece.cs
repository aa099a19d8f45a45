using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>The golden knob that runs along a bar and makes it a slider.</summary>
public sealed record SliderKnobPiece() : KitPiece(44, 44)
{
    public override void Draw(SKCanvas canvas)
    {
        canvas.SoftShadow(Area.Move(0, 6), 22, Palette.Ink.Opacity(.35f), 5);
        canvas.FillCircle(22, 22, 26, Palette.Ink);
        canvas.FillCircle(22, 23, 22, KitColor.Gold.Lip);
        using (var face = Paints.Vertical(Area.Move(0, -2), new(0xFFFFE98A), new(0xFFFFB02E))) canvas.DrawCircle(22, 20, 21.5f, face);
        canvas.FillOval(17, 11, 8, 5, Palette.White.Opacity(.7f));
    }
}
