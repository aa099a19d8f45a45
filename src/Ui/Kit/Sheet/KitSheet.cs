using Engine;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>
/// One picture with every piece of the kit, 1920 x 1080: the place to judge a change of the look,
/// and to find the piece that a screen needs.
/// </summary>
public static partial class KitSheet
{
    public const int Width = 1920;
    public const int Height = 1080;

    private static readonly SKColor[] Background = [new(0xFF7A70E6), new(0xFF6650C4), new(0xFF48359C)];
    private static readonly TextStyle HeadingStyle = TextStyles.Label with { Weight = 700, Size = 22, Color = new(0xFFE9DFFF), LetterSpacing = .055f };

    public static void Draw(SKCanvas canvas)
    {
        using (var background = Paints.VerticalSteps(Rects.At(0, 0, Width, Height), Background)) canvas.DrawPaint(background);
        DrawButtons(canvas, 36, 452);
        DrawPanels(canvas, 520, 424);
        DrawLists(canvas, 976, 496);
        DrawCardsAndTexts(canvas, 1506, 384);
    }

    private static void Heading(SKCanvas canvas, string text, float x, float baseLine, float width)
    {
        var end = x + canvas.DrawLine(text, x, baseLine, HeadingStyle) + 12;
        using var line = Paints.Line(Palette.Lilac.Opacity(.35f), 2);
        canvas.DrawLine(end, baseLine - 7, x + width, baseLine - 7, line);
    }
}
