using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>The picture in a card's window, without the card.</summary>
public sealed record CardArtPiece(float Width, float Height, CardArt Art) : KitPiece(Width, Height)
{
    public override float Reach => 0;

    public override void Draw(SKCanvas canvas) => Art.Draw(canvas, Area, 14);
}
