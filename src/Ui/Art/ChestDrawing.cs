/*
 * Builds a chest from flat parts in one coordinate system around the origin and has ToyPart draw
 * them in list order. Box, the two lids and Lock supply the shapes, coloured by the ChestKind, and
 * some carry an action that paints details such as planks, nails or light. DrawChest picks the
 * lid, orders the parts and places the whole on the canvas.
 */
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>Chests, about 220 wide and 180 high at scale 1; the origin lies a little above the ground.</summary>
public static class ChestDrawing
{
    public static void DrawChest(this SKCanvas canvas, ChestKind kind, float x, float y, float scale, bool open = false, float degrees = 0)
    {
        // Later parts cover earlier ones. An open lid stands behind the box and comes first, while
        // a closed one overlaps the box's upper edge and comes after it. The lock goes on top in
        // both cases.
        List<ToyPart> parts = open ? [.. OpenLid(kind), .. Box(kind)] : [.. Box(kind), .. ClosedLid(kind)];
        parts.Add(Lock(kind));
        using (canvas.Placed(x, y, scale, degrees)) ToyPart.Draw(canvas, parts, 7);
    }

    private static ToyPart[] Box(ChestKind kind) =>
    [
        new(SvgPaths.Get("M-100,-62L100,-62L92,34Q0,52 -92,34Z"), kind.Body, Planks(kind, -38, 40)),
        new(SvgPaths.Get("M-104,-66L104,-66L102,-44Q0,-34 -102,-44Z"), kind.Band),
        new(SvgPaths.Get("M-100,-46L-70,-42L-66,40L-93,36Z"), kind.Band, Nails(kind, -1)),
        new(SvgPaths.Get("M100,-46L70,-42L66,40L93,36Z"), kind.Band, Nails(kind, 1)),
    ];

    private static ToyPart[] ClosedLid(ChestKind kind) =>
    [
        new(SvgPaths.Get("M-106,-58C-112,-140 112,-140 106,-58Q0,-44 -106,-58Z"), kind.Body, canvas =>
        {
            // Planks only returns an action, so it has to be called with the canvas here. The
            // highlight follows, so that it lies over the gaps.
            Planks(kind, -128, -50)(canvas);
            canvas.FillOval(-20, -108, 60, 10, Palette.White.Opacity(.2f));
        }),
        new(SvgPaths.Get("M-107,-58C-110,-104 -84,-118 -66,-122L-64,-52Z"), kind.Band),
        new(SvgPaths.Get("M107,-58C110,-104 84,-118 66,-122L64,-52Z"), kind.Band),
        new(SvgPaths.Get("M-108,-66Q0,-50 108,-66L106,-48Q0,-32 -106,-48Z"), kind.Band),
    ];

    private static ToyPart[] OpenLid(ChestKind kind) =>
    [
        new(SvgPaths.Get("M-98,-66C-122,-150 122,-150 98,-66Z"), kind.Body, canvas =>
        {
            Planks(kind, -132, -60)(canvas);
            // Shades the inside of the lid and must follow the planks to darken them as well.
            canvas.FillPath(SvgPaths.Get("M-90,-60C-104,-128 104,-128 90,-60Z"), Palette.Ink.Opacity(.38f));
        }),
        new(SvgPaths.Get("M-108,-66C-134,-172 134,-172 108,-66L92,-66C108,-142 -108,-142 -92,-66Z"), kind.Band),
        new(SvgPaths.Get("M-100,-66C-92,-104 92,-104 100,-66C92,-46 -92,-46 -100,-66Z"), new(0xFFFFE27A), DrawTreasureLight),
    ];

    private static ToyPart Lock(ChestKind kind) => new(SvgPaths.Get("M-24,-74L24,-74Q28,-30 0,-20Q-28,-30 -24,-74Z"), kind.Lock, canvas =>
    {
        var hole = kind.Lock.Darker(.75f);
        // The circle reaches down to -47.5 and the slot starts at -52, so the two merge into one
        // keyhole.
        canvas.FillCircle(0, -54, 6.5f, hole);
        canvas.FillPath(SvgPaths.Get("M-4,-52L4,-52L6,-36L-6,-36Z"), hole);
    });

    private static void DrawTreasureLight(SKCanvas canvas)
    {
        SKColor[] glow = [Palette.White, new(0xFFFFF6B8), Palette.Gold, new(0xFFF0852E)];
        using var light = Paints.Radial(new(0, -74), 104, glow, [0, .4f, .75f, 1]);
        // The rectangle spans -110 to -40, more than the opening's height of about -94 to -51, so
        // the light fills the shape completely.
        canvas.DrawRect(Rects.At(-120, -110, 240, 70), light);
    }

    /// <summary>
    /// Draws gaps 24 apart, with the upper bound left out: -38 to 40 gives -38, -14, 10 and 34,
    /// while -132 to -60 stops at -84. The lines are wider than the chest, so one length serves box
    /// and lids.
    /// </summary>
    private static Action<SKCanvas> Planks(ChestKind kind, float from, float to) => canvas =>
    {
        using var gap = Paints.Line(kind.Body.Darker(.4f).Opacity(.7f), 3);
        for (var y = from; y < to; y += 24) canvas.DrawLine(-130, y, 130, y, gap);
    };

    /// <summary>
    /// Side is -1 for the left band and 1 for the right. The lower nail sits 3 nearer the middle
    /// because the bands slant inwards.
    /// </summary>
    private static Action<SKCanvas> Nails(ChestKind kind, int side) => canvas =>
    {
        canvas.FillCircle(side * 83, -22, 4, kind.Band.Darker(.35f));
        canvas.FillCircle(side * 80, 18, 4, kind.Band.Darker(.35f));
    };
}
