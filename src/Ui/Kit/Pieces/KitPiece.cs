using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>
/// A drawn element of the interface. Its values are all that its picture depends on, so equal pieces
/// can share one baked picture.
/// </summary>
public abstract record KitPiece(float Width, float Height)
{
    /// <summary>How far outline, shadow and marks reach beyond the piece's own rectangle.</summary>
    public virtual float Reach => 40;

    /// <summary>The column at which the piece can be stretched or narrowed; <c>null</c> for pieces of a fixed width.</summary>
    public virtual float? Seam => null;

    /// <summary>
    /// The height at top and bottom that keeps its shape when the piece is made higher; <c>null</c> for pieces that are drawn anew for each height.
    /// </summary>
    public virtual float? Rim => null;

    /// <summary>
    /// Pixels that a baked picture has for each unit of the interface. Two keep it sharp on screens with twice the
    /// reference resolution; what is large and soft needs only one.
    /// </summary>
    public virtual float Detail => 2;

    protected SKRect Area => new(0, 0, Width, Height);

    /// <summary>Draws the piece with the upper left corner of its own rectangle at (0, 0).</summary>
    public abstract void Draw(SKCanvas canvas);
}

public static class KitPieceDrawing
{
    public static void DrawPiece(this SKCanvas canvas, KitPiece piece, float x, float y)
    {
        using (canvas.Placed(x, y)) piece.Draw(canvas);
    }

    public static void DrawPieceCentered(this SKCanvas canvas, KitPiece piece, float x, float y) =>
        canvas.DrawPiece(piece, x - piece.Width / 2, y - piece.Height / 2);
}
