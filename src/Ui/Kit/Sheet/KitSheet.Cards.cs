/*
 * Draws the sample column for card frames, text styles and battle numbers, one helper for each
 * block. DrawCardsAndTexts sets the headings, and the helpers place their samples at fixed heights
 * that have to fit between them. Samples that need another size or colour derive it from a shared
 * style using a with expression, which leaves that style unchanged.
 */
using SkiaSharp;

namespace ZarnGame.Ui;

public static partial class KitSheet
{
    private static void DrawCardsAndTexts(SKCanvas canvas, float x, float width)
    {
        Heading(canvas, "RARITY FRAMES", x, 42, width);
        DrawCards(canvas, x);
        Heading(canvas, "TEXT STYLES", x, 536, width);
        DrawTextStyles(canvas, x, width);
        Heading(canvas, "BATTLE NUMBERS", x, 914, width);
        DrawBattleNumbers(canvas, x);
    }

    /// <summary>
    /// Each entry joins the card's look with the texts around it. Hero cards switch HasCost off and
    /// pass an empty cost, so the two have to be kept in step.
    /// </summary>
    private static void DrawCards(SKCanvas canvas, float x)
    {
        (CardPiece Card, string Name, string Cost, string Frame)[] cards =
        [
            (new(CardFrame.Normal, new(CardFamily.Find("trap"), "wolf-trap#C9D3F2", "bone")), "Bear Trap", "2", "Normal"),
            (new(CardFrame.Rare, new(CardFamily.Find("move"), "bus", "dashing-away")), "City Bus", "4", "Rare"),
            (new(CardFrame.Epic, new(CardFamily.Find("ice"), "snowflake", "ice")), "Deep Freeze", "5", "Epic"),
            (new(CardFrame.Character, CardArt.OfHero("Fennick")) { HasCost = false }, "Fennick", "", "Hero"),
            (new(CardFrame.Legendary, CardArt.OfHero("QueenOrla")) { HasCost = false }, "Queen Orla", "", "Legendary"),
        ];
        for (var i = 0; i < cards.Length; i++)
        {
            var (card, name, cost, frame) = cards[i];
            // The first three cards form the upper row, the rest the lower one. Index 4 gives x +
            // 126 + 136 = x + 262 at height 374; the two lower cards together are centred under
            // the upper three to within a unit.
            var (middle, y) = i < 3 ? (x + 62 + i * 131, 152) : (x + 126 + (i - 3) * 136, 374);
            canvas.Card(middle, y, .52f, card, new(name, Cost: cost));
            canvas.DrawLine(frame, middle, y + 112, TextStyles.Hud with { Size = 21 }, TextAnchor.Middle);
        }
    }

    private static void DrawTextStyles(SKCanvas canvas, float x, float width)
    {
        canvas.DrawLine("Victory!", x, 606, TextStyles.Display with { Size = 64 });
        canvas.DrawLine("Title 50", x + 256, 604, TextStyles.Title with { Size = 36 });
        canvas.DrawLine("Button 40", x, 656, TextStyles.Button with { Size = 36 });
        canvas.DrawLine("HUD 24–30", x + 214, 656, TextStyles.Hud with { Size = 28 });

        // The sheet has to come before the texts on it. It covers 676 to 816, and its lip takes
        // the last 7 units, so the lowest line at 786 still stands on the face.
        canvas.DrawPiece(new PaperPiece(width, 140, 24) { Lip = 7, Shadow = .35f }, x, 676);
        canvas.DrawLine("Panel heading", x + 20, 716, TextStyles.Heading);
        canvas.DrawLine("Body text on paper, 26 px, line 36", x + 20, 750, TextStyles.Body with { Size = 23 });
        canvas.DrawLine("Hint or label", x + 20, 786, TextStyles.Hint);
        // Both amounts are placed from the right edge and move with the width, unlike the texts to
        // their left.
        canvas.DrawLine("+24", x + width - 150, 786, TextStyles.Heading with { Size = 25, Color = Palette.Good });
        canvas.DrawLine("−12", x + width - 80, 786, TextStyles.Heading with { Size = 25, Color = Palette.Bad });

        // Chinese text runs through the same styles here, so glyphs that a font lacks would show
        // up on the sheet.
        canvas.DrawLine("開始對戰", x, 872, TextStyles.Display with { Size = 48 });
        canvas.DrawLine("卡牌收藏 128", x + 222, 868, TextStyles.Title with { Size = 30 });
    }

    private static void DrawBattleNumbers(SKCanvas canvas, float x)
    {
        // Damage and steps appear at their style's own size, while heal and mana gain are set to
        // 52.
        canvas.DrawLine("-320", x, 984, TextStyles.Damage);
        canvas.DrawLine("+180", x + 142, 984, TextStyles.Heal with { Size = 52 });
        canvas.DrawLine("+3", x + 276, 984, TextStyles.ManaGain with { Size = 52 });
        canvas.DrawLine("6", x + 352, 984, TextStyles.Steps);

        (string Word, SKColor Color, float X)[] words =
            [("You", Palette.Own, 0), ("Rival", Palette.Enemy, 62), ("Blocked!", Palette.Mist, 142), ("Stunned", new(0xFFFFE15A), 266)];
        // The offsets are fixed left edges and no word is measured, so a longer word needs the
        // offsets after it raised.
        foreach (var (word, color, left) in words)
        {
            canvas.DrawLine(word, x + left, 1040, TextStyles.Hud with { Weight = 700, Color = color, Outline = .12f });
        }
    }
}
