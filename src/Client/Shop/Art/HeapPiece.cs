using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>A pyramid of a currency, in a square of 200.</summary>
public sealed record HeapPiece(Currency Currency, int Rows, ArtIcon? Behind) : KitPiece(200, 200)
{
    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        float size = Rows switch { 1 => 120, 2 => 84, 3 => 66, _ => 56 }, step = size * .72f, foot = Rows == 1 ? 110 : 172 - size / 2;
        if (Behind is { } holder) canvas.DrawToy(holder, 100, 76, 130);
        canvas.FillOval(100, 174, 84, 14, Palette.Ink.Opacity(.22f), 4);
        // Two rows at most leave the icon behind them in sight.
        for (var row = Behind == null ? Rows - 1 : 1; row >= 0; row--)
        {
            var count = Rows - row;
            for (var i = 0; i < count; i++) canvas.DrawCurrency(Currency, 100 + (i - (count - 1) / 2f) * step, foot - row * size * .56f, size);
        }
        canvas.Sparkle(30, 56, 12, Palette.White);
        canvas.Sparkle(172, 84, 8, Palette.White);
    }
}
