using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>The night that lies over the screen behind a popup, with a little light where the popup stands.</summary>
public sealed record DimmingPiece(float Width, float Height) : KitPiece(Width, Height)
{
    private static readonly SKColor Light = new(0xFF5B45C8);

    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        using (var night = Paints.Fill(Palette.Night9.Opacity(.66f))) canvas.DrawRect(Area, night);
        using var light = Paints.Radial(new(Width / 2, Height / 2), Width * .6f, [Light.Opacity(.34f), Palette.Night9.Opacity(.25f)]);
        canvas.DrawRect(Area, light);
    }
}
