/*
 * Paints a gradient and then four columns of kit pieces side by side. The private helpers work out
 * a piece's size from the area or the text they get, draw the piece and then put its caption on
 * top, so the order of piece before text has to stay. Heading differs: it writes its text first,
 * because its line begins where the text ends.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame;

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
        // The pairs fit as left edge and width: 36 + 452 ends at 488, ahead of the column at 520,
        // and 1506 + 384 ends at 1890, inside the 1920.
        DrawButtons(canvas, 36, 452);
        DrawPanels(canvas, 520, 424);
        DrawLists(canvas, 976, 496);
        DrawCardsAndTexts(canvas, 1506, 384);
    }

    private static void Heading(SKCanvas canvas, string text, float x, float baseLine, float width)
    {
        // DrawLine gives back the text's width, so the line starts 12 after the text; the text has
        // to leave room for it within width.
        var end = x + canvas.DrawLine(text, x, baseLine, HeadingStyle) + 12;
        using var line = Paints.Line(Palette.Lilac.Opacity(.35f), 2);
        canvas.DrawLine(end, baseLine - 7, x + width, baseLine - 7, line);
    }

    private static void Button(SKCanvas canvas, SKRect area, KitColor color, ButtonCaption caption, PressState state = PressState.Idle)
    {
        var button = new ButtonPiece(area.Width, area.Height, color, state);
        using (canvas.Placed(area.Left, area.Top))
        {
            button.Draw(canvas);
            caption.Draw(canvas, button);
        }
    }

    private static void Dot(SKCanvas canvas, float x, float y, string text, float size)
    {
        var style = TextStyles.Count with { Size = size * .66f };
        // A single character gets a round dot. Longer text stretches it to the text's width plus
        // half the size, so plus 18 at size 36.
        var width = text.Length > 1 ? TextDrawing.WidthOf(text, style) + size * .5f : size;
        canvas.DrawPieceCentered(new HintDotPiece(size, width), x, y);
        canvas.DrawLineCentered(text, x, y, style);
    }

    /// <summary>Draws a tag from its left end and returns its width.</summary>
    private static float Tag(SKCanvas canvas, float x, float y, string text, KitColor color, float size = 23)
    {
        var style = color.IsLight ? TextStyles.Heading : TextStyles.Tag;
        style = style with { Size = size };
        // At the default size of 23 the tag is 34.5 high and 26.45 wider than its text.
        var tag = new TagPiece(TextDrawing.WidthOf(text, style) + size * 1.15f, size * 1.5f, color);
        canvas.DrawPiece(tag, x, y - tag.Height / 2);
        canvas.DrawLineCentered(text, x + tag.Width / 2, y, style);
        return tag.Width;
    }
}
