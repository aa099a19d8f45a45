using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>The round sign that tells what a card is about.</summary>
public sealed record FamilyPiece(CardFamily Family, float Size) : KitPiece(Size, Size)
{
    public override float Reach => 0;

    public override void Draw(SKCanvas canvas) => Family.DrawMedal(canvas, Size / 2, Size / 2, Size / 2.4f, Palette.White);
}
