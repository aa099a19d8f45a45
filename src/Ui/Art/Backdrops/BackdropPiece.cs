/*
 * Lets a Backdrop be used as a KitPiece, filling the piece's whole area and reaching no further.
 */
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>A whole backdrop as a picture.</summary>
public sealed record BackdropPiece(float Width, float Height, Backdrop Backdrop) : KitPiece(Width, Height)
{
    public override float Reach => 0;

    public override float Detail => 1;

    public override void Draw(SKCanvas canvas) => Backdrop.Draw(canvas, Area);
}
