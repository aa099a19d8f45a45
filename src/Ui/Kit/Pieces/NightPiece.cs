/*
 * Turns its settings into a Slab, which paints shadow, outline, lip and face, then lays a lilac
 * light on the face it gets back.
 */
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>The dark plate for what lies on scenes: HUD blocks, bars, pages of cards.</summary>
public sealed record NightPiece(float Width, float Height, float Radius = 26) : KitPiece(Width, Height)
{
    public SKColor Top { get; init; } = Palette.Night6;
    public SKColor Bottom { get; init; } = Palette.Night7;
    public bool HasLip { get; init; } = true;
    public float Shadow { get; init; } = .4f;
    public float Opacity { get; init; } = 1;

    public override float? Seam => Radius + 4;

    public override void Draw(SKCanvas canvas)
    {
        var body = new Slab(Top, Bottom, Palette.Night9)
        {
            Radius = Radius,
            Lip = HasLip ? 6 : 0,
            Shadow = Shadow,
            ShadowDown = 8,
            ShadowBlur = 10,
            Opacity = Opacity,
        };
        var face = body.Draw(canvas, Area);
        // The light fades over 90 units, or over the whole face when that is lower: a plate 60
        // high with its lip of 6 has a face and a fade of 54.
        canvas.LightEdge(face, Radius, 2, Palette.Lilac, .65f, .08f, Math.Min(face.Height, 90));
    }
}
