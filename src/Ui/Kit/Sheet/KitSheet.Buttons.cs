/*
 * Draws the column of the kit's sample sheet that shows buttons, feature icons and currencies.
 * DrawButtons sets the headings and most samples itself and hands the two icon rows to helpers.
 * The x passed in is the column's left edge, while the heights are fixed numbers, so a block that
 * grows needs those below it moved by hand.
 */
using SkiaSharp;

namespace ZarnGame.Ui;

public static partial class KitSheet
{
    private static readonly (KitColor Color, string Use)[] ButtonUses =
    [
        (KitColor.Gold, "Main action"), (KitColor.Green, "Confirm"), (KitColor.Blue, "Secondary"), (KitColor.Red, "Danger"),
        (KitColor.Violet, "Neutral"), (KitColor.Night, "On scenes"), (KitColor.Paper, "On night"), (KitColor.Off, "Disabled"),
    ];

    private static void DrawButtons(SKCanvas canvas, float x, float width)
    {
        Heading(canvas, "BUTTONS", x, 42, width);
        // Fills two columns row by row: entry 5 has remainder 1 and quotient 2, so it stands at x
        // + 232 and 64 + 168 = 232.
        for (var i = 0; i < ButtonUses.Length; i++)
        {
            var (color, use) = ButtonUses[i];
            var area = Rects.At(x + i % 2 * 232, 64 + i / 2 * 84, 216, 66);
            // The disabled sample needs the Off state as well as the Off colour; the others are
            // drawn idle.
            canvas.Button(area, color, new(use) { Size = 27 }, color == KitColor.Off ? PressState.Off : PressState.Idle);
        }

        Heading(canvas, "STATES", x, 424, width);
        foreach (var state in Enum.GetValues<PressState>())
        {
            // The state's numeric value picks the column, so the enum's values have to stay small
            // and distinct for the samples to stand side by side.
            canvas.Button(Rects.At(x + (int)state * 116, 446, 104, 60), KitColor.Green, new(state.ToString()) { Size = 25 }, state);
        }

        Heading(canvas, "WITH ICON, PRICE, TWO LINES", x, 552, width);
        canvas.Button(Rects.At(x, 574, 216, 76), KitColor.Green, new("120") { Icon = "gem-stone", Size = 36 });
        canvas.Button(Rects.At(x + 232, 574, 216, 76), KitColor.Gold, new("Upgrade") { Below = "to level 8", Size = 32 });

        Heading(canvas, "ICON BUTTONS", x, 698, width);
        DrawIconButtons(canvas, x, 758);
        DrawFeatures(canvas, x, 876);

        Heading(canvas, "CURRENCY", x, 982, width);
        canvas.Currency(Rects.At(x + 20, 1006, 164, 46), Currency.Coin, "48 250");
        canvas.Currency(Rects.At(x + 242, 1006, 140, 46), Currency.Diamond, "320");
        canvas.DrawCurrency(Currency.Mana, x + 430, 1029, 44);
        // Drawn after the mana sign and on the same centre, so that the number lies on top.
        canvas.DrawLineCentered("7", x + 430, 1029, TextStyles.Title with { Size = 31, Shadow = .045f });
    }

    private static void DrawIconButtons(SKCanvas canvas, float x, float y)
    {
        IconButtonPiece[] buttons =
        [
            new(68, KitColor.Blue) { Icon = "talk#FFFFFF", Share = .58f },
            new(68, KitColor.Violet) { Icon = "cog#FFFFFF" },
            new(68, KitColor.Green) { Icon = "pencil" },
            new(68, KitColor.Gold) { Sign = LineSign.Next },
            new(68, KitColor.Red) { Sign = LineSign.Close },
            new(62, KitColor.Night) { Icon = "magnifying-glass#FFFFFF", Share = .56f },
        ];
        // Centres are 79.5 apart, which leaves 11.5 between buttons of 68; the first centre is
        // half a button in from x.
        for (var i = 0; i < buttons.Length; i++) canvas.DrawPieceCentered(buttons[i], x + 34 + i * 79.5f, y);
        // The dots come after the buttons they overlap, near the upper right corners of the first
        // and second; a change of the spacing has to move them too.
        canvas.Dot(x + 64, y - 26, "3", 32);
        canvas.Dot(x + 144, y - 26, "!", 32);
    }

    /// <summary>
    /// Here y is the row's centre line and an empty hint stands for no hint. Icons of 100 at a
    /// spacing of 117.5 leave gaps of 17.5.
    /// </summary>
    private static void DrawFeatures(SKCanvas canvas, float x, float y)
    {
        (FeaturePiece Piece, string Label, string Hint)[] features =
        [
            (new("scroll", new(0xFFF0A030), Size: 100), "Quests", "3"),
            (new("trophy", new(0xFF4F8AE8), Size: 100), "Ranking", ""),
            (new("house-with-garden", new(0xFFE85A8C), Size: 100), "Home", "!"),
            (new("admission-tickets", new(0xFF8A5BE0), Locked: true, Size: 100), "Event", ""),
        ];
        for (var i = 0; i < features.Length; i++)
        {
            var (piece, label, hint) = features[i];
            canvas.Feature(x + 52 + i * 117.5f, y, piece, label, hint);
        }
    }
}
