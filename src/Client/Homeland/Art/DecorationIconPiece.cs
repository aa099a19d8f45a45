/*
 * Draws a board thing so that its visible body fills a square icon. Measure paints the thing on a
 * scratch picture and scans it for the box around its solid pixels; Draw then scales and centres
 * the real drawing by that box.
 */
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>A thing of the board in the middle of a square, as large as fits.</summary>
internal sealed record DecorationIconPiece(string Thing) : KitPiece(180, 180)
{
    private const int Room = 440;
    private const float MostEnlargement = 2.1f;

    /// <summary>Shadows and glows are fainter, and don't count as part of the thing.</summary>
    private const byte Solid = 200;

    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        var bounds = Measure();
        // The box may take 88% of the width, 158.4 of 180. One of 100 by 60 grows 1.58 times;
        // below about 75 the cap of 2.1 takes over.
        using var placed = canvas.Placed(Width / 2, Height / 2, Math.Min(MostEnlargement, Width * .88f / Math.Max(bounds.Width, bounds.Height)));
        canvas.Translate(-bounds.MidX, -bounds.MidY);
        BoardThings.Get(Thing).Draw(canvas);
    }

    private SKRect Measure()
    {
        var foot = new SKPoint(Room / 2, Room * .75f);
        using var picture = PictureFile.Draw(Room, Room, canvas =>
        {
            canvas.Translate(foot);
            BoardThings.Get(Thing).Draw(canvas);
        });
        using var pixels = picture.PeekPixels();
        var bytes = pixels.GetPixelSpan();
        var (left, top, right, bottom) = (Room, Room, 0, 0);
        for (var i = 0; i < Room * Room; i++)
        {
            if (bytes[4 * i + 3] < Solid) continue;
            var (y, x) = Math.DivRem(i, Room);
            left = Math.Min(left, x);
            top = Math.Min(top, y);
            right = Math.Max(right, x);
            bottom = Math.Max(bottom, y);
        }
        // Measured from the foot, the point Draw places the thing by, instead of from the
        // picture's corner.
        return new SKRect(left, top, right, bottom).Move(-foot.X, -foot.Y);
    }
}
