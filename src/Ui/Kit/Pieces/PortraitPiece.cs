/*
 * Paints a framed portrait from the outside in: shadow, ink, ring, a dark rim, a radial backdrop
 * and, if one is named, the hero. The frame's measures all follow from Size, so it scales as a
 * whole.
 */
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>A hero's face in a frame that has the colour of a side or a rank. Without a hero, <see cref="Window"/> stays empty.</summary>
public sealed record PortraitPiece(float Size, SKColor Ring, SKColor Center, SKColor Edge) : KitPiece(Size, Size)
{
    private static readonly SKColor SkyCenter = new(0xFF9BE0FF);
    private static readonly SKColor SkyEdge = new(0xFF3F7FD8);

    /// <summary>
    /// A caller that gives only the ring's colour gets the sky backdrop.
    /// </summary>
    public PortraitPiece(float size, SKColor ring) : this(size, ring, SkyCenter, SkyEdge) { }

    public string Hero { get; init; } = "";

    private float Radius => Size * .26f;

    public SKRect Window => Area.Grow(-Size * .065f);

    /// <summary>
    /// Takes off the same inset as Window, which keeps both corners concentric: at size 86 the
    /// inset is 5.59 and the radius falls from 22.36 to 16.77.
    /// </summary>
    public float WindowRadius => Radius - Size * .065f;

    public override void Draw(SKCanvas canvas)
    {
        canvas.SoftShadow(Area.Move(0, 5), Radius, Palette.Ink.Opacity(.4f), 6);
        canvas.FillRound(Area.Grow(4), Radius + 4, Palette.Ink);
        using (var ring = Paints.Vertical(Area, Ring.Lighter(.4f), Ring.Darker(.12f))) canvas.Round(Area, Radius, ring);
        canvas.FillRound(Window.Grow(1.5f), WindowRadius + 1.5f, Ring.Darker(.55f));
        using (var backdrop = Paints.Radial(new(Area.MidX, Area.MidY), Window.Width * .75f, [Center, Edge])) canvas.Round(Window, WindowRadius, backdrop);
        if (Hero != "")
        {
            // The clip keeps the hero inside the round corners and ends before the glint is drawn
            // over the frame.
            using var window = canvas.Within(Window, WindowRadius);
            canvas.DrawPiece(new HeroPiece(Window.Width, Window.Height, Hero, HeroCrop.Face), Window.Left, Window.Top);
        }
        using var glint = Paints.Line(Palette.White.Opacity(.55f), 2.5f);
        canvas.DrawArc(Area.Grow(-2), 200, 70, false, glint);
    }
}
