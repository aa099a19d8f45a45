using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>One of the game's own signs: coin, diamond, soul, mana, heart.</summary>
public sealed record CurrencyPiece(Currency Currency, float Size) : KitPiece(Size, Size)
{
    public override float Reach => 0;

    public override void Draw(SKCanvas canvas) => canvas.DrawCurrency(Currency, Size / 2, Size / 2, Size * .82f);
}
