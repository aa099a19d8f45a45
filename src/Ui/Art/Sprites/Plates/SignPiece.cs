using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>A flat sign in one colour, for slots, medals and small buttons.</summary>
public sealed record SignPiece(ArtIcon Icon, float Size) : KitPiece(Size, Size)
{
    public override float Reach => 0;

    public override void Draw(SKCanvas canvas) => Icon.Draw(canvas, Size / 2, Size / 2, Size * .94f);
}
