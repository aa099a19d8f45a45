/*
 * Paints a title band with a tail at each end. Both tails come first, because the band's slab has
 * to cover their inner ends; gloss and edge light then go on the face that the slab returns.
 */
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>The title band over a panel's upper edge, with two tails. Its rectangle is the band without the tails.</summary>
public sealed record RibbonPiece(float Width, float Height, KitColor Color) : KitPiece(Width, Height)
{
    private const float Radius = 16;

    public override float Reach => Height;

    /// <summary>
    /// The 7 is the lip that Draw gives its slab, so the two have to change together.
    /// </summary>
    public SKRect Face => Area.Above(7);

    /// <summary>
    /// The seam has to clear the tail's inner end, which lies .2 of the height inside the band: at
    /// height 100 the tail starts at 20 and the seam is at 30.
    /// </summary>
    public override float? Seam => Math.Max(Radius + 4, Height * .3f);

    public override void Draw(SKCanvas canvas)
    {
        DrawTail(canvas, -1);
        DrawTail(canvas, 1);
        var body = new Slab(Color.Top, Color.Bottom, Color.Lip)
        {
            Radius = Radius,
            Outline = 5,
            Lip = 7,
            Shadow = .35f,
            ShadowDown = 8,
            ShadowBlur = 6,
        };
        var face = body.Draw(canvas, Area);
        using (canvas.Within(face, Radius))
        {
            using var shine = Paints.Fill(Palette.White.Opacity(.18f));
            canvas.DrawRect(face.Left, face.Top, face.Width, face.Height * .45f, shine);
        }
        canvas.LightEdge(face, Radius, 2, Palette.White, .6f, .25f, face.Height);
    }

    /// <summary>
    /// Side is -1 for left and 1 for right and mirrors every x. At height 60 a tail starts 12 units
    /// inside the band's end, runs 31.5 beyond it, and hangs 6 below the piece's rectangle.
    /// </summary>
    private void DrawTail(SKCanvas canvas, int side)
    {
        var (x, y) = (Area.MidX, Area.MidY);
        var length = Height * .42f;
        var hidden = x + side * (Width / 2 - Height * .2f);
        var end = x + side * (Width / 2 + length * 1.25f);
        var (top, bottom) = (y - Height * .28f, y + Height * .6f);

        // The third point is the notch, pulled back towards the band at half the tail's height.
        using var tail = CanvasShapes.Polygon(
            new(hidden, top), new(end, top), new(end - side * length * .55f, (top + bottom) / 2), new(end, bottom), new(hidden, bottom));
        canvas.OutlinePath(tail, Palette.Ink, 9);
        using (var cloth = Paints.Vertical(tail.Bounds, Color.Bottom.Darker(.1f), Color.Bottom.Darker(.26f))) canvas.DrawPath(tail, cloth);

        // The fold that leads behind the band.
        using var fold = CanvasShapes.Polygon(
            new(x + side * Width / 2, y + Height * .5f), new(hidden, bottom), new(hidden, y + Height * .5f));
        canvas.FillPath(fold, Color.Lip);
    }
}
