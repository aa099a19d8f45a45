using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>A kit piece as a sprite: smaller by a margin, so that its outline lies inside the sprite's rectangle.</summary>
public sealed record InsetPiece(KitPiece Piece, float Margin) : KitPiece(Piece.Width + 2 * Margin, Piece.Height + 2 * Margin)
{
    public override float Reach => 0;

    public override void Draw(SKCanvas canvas) => canvas.DrawPiece(Piece, Margin, Margin);
}
