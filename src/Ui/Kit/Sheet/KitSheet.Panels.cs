/*
 * Draws one column of the sample sheet, from paper panels down to the tooltip. DrawPanels sets the
 * headings and single pieces at fixed heights of the 1080-high picture and hands a left edge and a
 * top to DrawTabs, DrawControls and DrawInputs, which place their parts relative to these. Nothing
 * flows, so a taller sample means moving what lies below it by hand. What is drawn later covers
 * what was drawn earlier, so the order of calls is the order of layers.
 */
using SkiaSharp;

namespace ZarnGame.Ui;

public static partial class KitSheet
{
    private static void DrawPanels(SKCanvas canvas, float x, float width)
    {
        Heading(canvas, "PANELS", x, 42, width);
        canvas.DrawPiece(new PaperPiece(width, 212, 32) { Shadow = .45f }, x, 86);
        canvas.Ribbon(x + width / 2, 88, 250, 58, "Title", KitColor.Violet);
        canvas.DrawLine("Paper panel", x + 26, 156, TextStyles.Heading with { Size = 28 });
        canvas.DrawLine("Texts, lists and popups lie on paper.", x + 26, 186, TextStyles.Hint);
        canvas.DrawPiece(new WellPiece(width - 44, 68), x + 22, 204);
        canvas.DrawLine("Well: groups things on a panel", x + 42, 246, TextStyles.Label with { Size = 22, Color = new(0xFF8A6A4E) });

        canvas.DrawPiece(new NightPiece(width, 84), x, 322);
        canvas.DrawLine("Night plate: HUD, bars, card pages", x + 24, 370, TextStyles.Label with { Color = new(0xFFF3ECFF) });

        Heading(canvas, "TABS", x, 448, width);
        DrawTabs(canvas, x, 474, width);
        Heading(canvas, "TOGGLE, CHECK, SLIDER", x, 616, width);
        DrawControls(canvas, x, 636, width);
        Heading(canvas, "INPUT FIELD", x, 806, width);
        DrawInputs(canvas, x, 828);

        canvas.DrawPiece(new TooltipPiece(width, 112, 70), x, 912);
        canvas.DrawLine("Tooltip", x + 20, 948, TextStyles.Heading with { Size = 25 });
        canvas.DrawWrapped(
            "Says in two lines what an icon means. It points at the thing it explains.", x + 20, 977, width - 36,
            TextStyles.Hint with { Size = 21, LineHeight = 26 / 21f });
    }

    private static void DrawTabs(SKCanvas canvas, float x, float y, float width)
    {
        const float Height = 52;
        (string Name, string Hint)[] tabs = [("Cards", ""), ("Heroes", "2"), ("More", "")];
        // Runs backwards so that tab 0, the open one, is drawn last, after its closed neighbours
        // and the panel.
        for (var i = tabs.Length - 1; i >= 0; i--)
        {
            var open = i == 0;
            // The open tab covers the panel's outline, so the panel comes before it.
            if (open) canvas.DrawPiece(new PaperPiece(width, 44, 20) { Lip = 6, Shadow = .35f }, x, y + Height);
            canvas.Tab(Rects.At(x + 22 + i * 130, y, 124, Height), tabs[i].Name, open, hint: tabs[i].Hint);
        }
    }

    private static void DrawControls(SKCanvas canvas, float x, float y, float width)
    {
        canvas.DrawPiece(new PaperPiece(width, 128, 26) { Lip = 7, Shadow = .35f }, x, y);
        canvas.Toggle(x + 20, y + 16, true);
        canvas.Toggle(x + 150, y + 16, false);
        canvas.DrawPiece(new CheckPiece(true), x + 278, y + 18);
        canvas.DrawPiece(new CheckPiece(false), x + 348, y + 18);

        var track = new BarPiece(width - 70, 18, Palette.Own, .62f);
        canvas.DrawPiece(track, x + 34, y + 85);
        // The knob's centre marks the end of the filled part: at a column width of 424 the track
        // is 354 wide, and .62 of it is about 219 from its left end. Vertically, 94 is the track's
        // top at 85 plus half its height of 18.
        canvas.DrawPieceCentered(new SliderKnobPiece(), x + 34 + track.Width * track.Value, y + 94);
    }

    private static void DrawInputs(SKCanvas canvas, float x, float y)
    {
        canvas.DrawPiece(new InputPiece(204, Focused: true), x, y);
        var end = canvas.DrawLine("Alexandra", x + 20, y + 36.5f, TextStyles.Label with { Size = 27 });
        // DrawLine returned a width, not a position, so the caret stands at the text's start of 20
        // plus that width plus a gap of 8.
        canvas.FillRound(Rects.At(x + 28 + end, y + 13, 3.5f, 28), 2, new(0xFFF59A2C));

        canvas.DrawPiece(new InputPiece(204), x + 220, y);
        canvas.DrawToy("magnifying-glass-tilted-left", x + 250, y + 27, 34);
        canvas.DrawLine("Search", x + 276, y + 36.5f, TextStyles.Hint with { Size = 27 });
    }
}
