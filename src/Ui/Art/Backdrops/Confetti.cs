using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>Paper bits scattered around a middle that stays free.</summary>
public static class Confetti
{
    private static readonly SKColor[] Colors =
        [Palette.Gold, new(0xFFFF5C8A), new(0xFF2CE0E8), new(0xFF8CF06A), Palette.White, KitColor.Violet.Top];

    /// <param name="spread">1 fills a screen of 1920 x 1080.</param>
    public static void Draw(SKCanvas canvas, SKPoint center, float spread)
    {
        for (var i = 1; i <= 90; i++)
        {
            // The golden angle leaves no gaps, and the bits are the same in every picture.
            var angle = i * 2.399963f;
            var distance = (390 + i * 53 % 560) * spread;
            var (x, y) = (center.X + MathF.Cos(angle) * distance * 1.1f, center.Y + MathF.Sin(angle) * distance * .72f);
            var size = 7 + i * 29 % 9;
            using var placed = canvas.Placed(x, y, 1, i * 73 % 360);
            var color = Colors[i % Colors.Length].Opacity(.95f);
            if (i % 3 == 0) canvas.FillCircle(0, 0, size * .55f, color);
            else canvas.FillRound(Rects.Around(0, 0, size * 2, size), 3, color);
        }
    }
}
