/*
 * Paints a radial sky, two layers of rays and a glow around one centre, all sized by the longer
 * side so that the burst keeps its proportions. The frame's colours run from light in the middle
 * to night at the rim.
 */
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>Light that bursts from the upper middle in the colours of a rarity, for whatever the player gains.</summary>
public sealed record BurstPiece(float Width, float Height, CardFrame Frame) : KitPiece(Width, Height)
{
    public override float Reach => 0;

    public override float Detail => 1;

    public override void Draw(SKCanvas canvas)
    {
        // At 1080 x 1920 the centre is (540, 768) and the radius 1200.
        var center = new SKPoint(Width / 2, Height * .4f);
        var radius = Math.Max(Width, Height) * .625f;
        SKColor[] sky = [Frame.Light.Lighter(.25f), Frame.Main.Mix(Frame.Light, .25f), Frame.Main.Mix(Frame.Lip, .75f),
            Frame.Lip.Mix(Palette.Night9, .45f), Palette.Night9];
        using (var air = Paints.Radial(center, radius, sky, [0, .24f, .5f, .78f, 1])) canvas.DrawRect(Area, air);
        using (canvas.Within(Area, 0))
        {
            DrawRays(canvas, center, radius * 1.04f, Frame.Light.Mix(Frame.Main, .3f), .55f, .05f, .2f);
            // The shorter, paler rays are turned further than the long ones, so that they don't
            // lie on top of them.
            DrawRays(canvas, center, radius * .68f, Frame.Light.Lighter(.3f), .35f, .27f, .1f);
            canvas.Glow(center.X, center.Y, radius * .36f, new(0xFFFFF0D8), .95f);
        }
    }

    private static void DrawRays(SKCanvas canvas, SKPoint center, float length, SKColor color, float opacity, float turn, float width)
    {
        // The last stop is the same colour at no opacity, so the rays fade without changing hue.
        SKColor[] fading = [color.Opacity(opacity), color.Opacity(opacity * .6f), color.Opacity(0)];
        using var ray = Paints.Radial(center, length, fading, [0, .5f, 1]);
        canvas.Rays(center, 14, length, width, ray, turn);
    }
}
