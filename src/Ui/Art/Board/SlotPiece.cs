using System.Numerics;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>A slot of the board: a thick tile in the colour of what it does, with its sign lying on it.</summary>
/// <param name="Foot">How far the middle of its ground lies above the picture's lower edge.</param>
public sealed record SlotPiece(float Width, float Height, float Foot, SKColor Color) : KitPiece(Width, Height)
{
    private const float Side = 9.3f;
    private const float Thickness = 1.5f;
    private const float SignSize = 5.6f;
    private static readonly Vector3 Top = new(0, Thickness, 0);
    private static readonly SKColor EdgeTone = new(0xFF8A5BB0);

    /// <summary>One-colour sign on the face.</summary>
    public ArtIcon? Sign { get; init; }

    /// <summary>A white star instead of a sign, for wonders that belong to somebody.</summary>
    public bool HasStar { get; init; }

    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        using var placed = canvas.Placed(Width / 2, Height - Foot);
        var outline = Outlines.Rectangle(Side, Side, 1.9f);
        using var face = CanvasShapes.Polygon(BoardSpace.Project(outline, Top));
        using var silhouette = Outlines.Around([.. BoardSpace.Project(outline, default), .. face.Points]);
        canvas.OutlinePath(silhouette, Palette.Ink, 5);
        var edge = Color.Mix(EdgeTone, .42f);
        using (var sides = Paints.HorizontalSteps(silhouette.Bounds, [edge.Lighter(.05f), edge, edge.Darker(.28f), edge.Darker(.34f)], [0, .48f, .52f, 1]))
        {
            canvas.DrawPath(silhouette, sides);
        }
        var bounds = silhouette.Bounds;
        SKColor[] fall = [Color.Lighter(.45f), Color, Color.Mix(new(0xFFB07AC8), .12f)];
        using (var top = Paints.Between(new(bounds.Left, bounds.Top), new(bounds.Right, bounds.Bottom), fall)) canvas.DrawPath(face, top);
        using (canvas.OnGround(Top))
        {
            using var inset = Paints.Line(Color.Mix(new(0xFF8A4BA0), .3f), .28f);
            canvas.Round(Rects.Around(0, 0, 7.5f), 1.3f, inset);
            using var rim = Paints.Line(Palette.White.Opacity(.75f), .3f);
            canvas.Round(Rects.Around(0, 0, 8.84f), 1.7f, rim);
        }
        using (canvas.FlatAt(Top)) DrawSign(canvas);
    }

    private void DrawSign(SKCanvas canvas)
    {
        if (HasStar) canvas.Star(0, 0, 2.2f, Palette.White.Opacity(.85f));
        if (Sign is not { } sign) return;
        (sign with { Color = Palette.White.Opacity(.7f) }).Draw(canvas, 0, .18f, SignSize);
        sign.Draw(canvas, 0, 0, SignSize);
    }
}
