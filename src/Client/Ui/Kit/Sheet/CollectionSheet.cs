/*
 * Draws a still card screen from the fixed Cards and Deck tables. Draw paints the background
 * first, then the header, the collection panel, the deck panel and last the tab bar, whose open
 * tab reaches up over the collection's lower edge. Both panels get their rectangle from Draw and
 * place their content relative to it, whereas DrawResources and DrawTabBar use fixed positions on
 * a canvas 1920 wide. LobbySheet calls those two as well, so a change to them shows in both
 * pictures.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame;

/// <summary>Cards as a collection and a deck show them, to judge them side by side.</summary>
public static class CollectionSheet
{
    private static readonly SKColor Strip = new(0xFFFFF1D3);

    /// <summary>
    /// Order matters here: DrawCollection picks entry 3 for the NEW tag and entry 6 for the lock by
    /// index.
    /// </summary>
    private static readonly (string Picture, string Name, CardFrame Frame, int Cost, int Level, int Have, int Need)[] Cards =
    [
        ("Missile", "Backyard Missile", CardFrame.Normal, 3, 7, 18, 20),
        ("FreezeTrap", "Ice Patch", CardFrame.Rare, 2, 9, 30, 30),
        ("Bus", "Night Bus", CardFrame.Rare, 4, 6, 7, 10),
        ("FreezeRay", "Freeze Ray", CardFrame.Epic, 5, 4, 12, 20),
        ("AntiRobbery", "Guard Goose", CardFrame.Normal, 2, 8, 44, 50),
        ("MasterBuilder", "Master Builder", CardFrame.Legendary, 4, 5, 9, 20),
        ("GuardianAngel", "Guardian Grandma", CardFrame.Legendary, 6, 3, 2, 10),
        ("DestinyDice", "Fate's Dice Cup", CardFrame.Rare, 3, 5, 20, 20),
    ];

    /// <summary>
    /// DrawDeck has room for ten, in two rows of five. An eleventh would be centred at y 898, on
    /// the buttons that span 838 to 922.
    /// </summary>
    private static readonly (string Picture, string Name, CardFrame Frame, int Cost)[] Deck =
    [
        ("Missile", "Backyard Missile", CardFrame.Normal, 3), ("SuperBomb", "Birthday Bomb", CardFrame.Rare, 5),
        ("Banana", "Banana Peel", CardFrame.Normal, 1), ("Taxi", "Grumpy Taxi", CardFrame.Rare, 4),
        ("Monster", "Bath Time Monster", CardFrame.Epic, 5), ("FreezeRay", "Freeze Ray", CardFrame.Epic, 5),
        ("TakeLife", "Heart Tax", CardFrame.Rare, 2), ("LuckyCharm", "Lucky Socks", CardFrame.Rare, 3),
        ("PettyDemon", "Petty Demon", CardFrame.Epic, 2), ("RoadBlock", "Road Block", CardFrame.Normal, 1),
    ];

    public static void Draw(SKCanvas canvas)
    {
        canvas.DrawPiece(new PatternPiece(1920, 1080, new(0xFF5E66DC), new(0xFF6A55C6), new(0xFF3B2A7C)), 0, 0);
        canvas.DrawPiece(new IconButtonPiece(76, KitColor.Blue) { Sign = LineSign.Back }, 28, 24);
        canvas.DrawLine("Collection", 126, 78, TextStyles.Title with { Size = 50 });
        DrawResources(canvas);
        DrawCollection(canvas, Rects.At(34, 196, 1140, 752));
        DrawDeck(canvas, Rects.At(1216, 150, 672, 798));
        DrawTabBar(canvas, 1, [("shopping-bags", "Shop", "!"), ("joker", "Cards", ""), ("crossed-swords", "Lobby", ""), ("top-hat", "Heroes", "2"), ("shield", "Union", "!")]);
    }

    /// <summary>The art of a card as its recipe says it.</summary>
    internal static CardArt ArtOf(string picture) =>
        ((CardArtPiece)SheetDrawing.PieceOf($"Sprite/CardUISprite/{picture}")).Art;

    /// <summary>What the player owns, and the way to the options.</summary>
    internal static void DrawResources(SKCanvas canvas)
    {
        canvas.Currency(Rects.At(1046, 34, 206, 50), Currency.Coin, "48 250");
        canvas.Currency(Rects.At(1322, 34, 184, 50), Currency.Diamond, "1 320");
        canvas.Currency(Rects.At(1576, 34, 166, 50), Currency.Soul, "86");
        canvas.DrawPieceCentered(new IconButtonPiece(76, KitColor.Violet) { Icon = "cog#FFFFFF" }, 1856, 60);
    }

    private static void DrawCollection(SKCanvas canvas, SKRect area)
    {
        (string Name, string Icon, string Hint)[] tabs = [("Cards", "joker", ""), ("Heroes", "top-hat", "2"), ("More", "wrapped-gift", ""), ("Party", "party-popper", "")];
        // The closed tabs go down before the panel, so that its edge and shadow lie over them. Tab
        // 0 is left out, because it is the open one and follows after the filters.
        for (var i = tabs.Length - 1; i > 0; i--) canvas.Tab(TabArea(i), tabs[i].Name, false, tabs[i].Icon, tabs[i].Hint);
        canvas.DrawPiece(new NightPiece(area.Width, area.Height, 34) { Top = new(0xFF6A55BE), Bottom = new(0xFF40308A), Shadow = .5f }, area.Left, area.Top);
        DrawFilters(canvas, new(area.Left + 4, area.Top + 2, area.Right - 4, area.Top + 78));
        // Comes after the filter strip and takes its colour, so that tab and strip look like one
        // piece.
        canvas.Tab(TabArea(0), tabs[0].Name, true, tabs[0].Icon, panel: Strip);

        for (var i = 0; i < Cards.Length; i++)
        {
            var (picture, name, frame, cost, level, have, need) = Cards[i];
            // Four in a row, by remainder and whole division: entry 6 gets column 2 and row 1,
            // which is (728, 752) for the area that Draw passes.
            var (x, y) = (area.Left + 196 + i % 4 * 249, area.Top + 228 + i / 4 * 328);
            // ArtOf casts the recipe's piece to CardArtPiece, so a picture whose recipe gives
            // another kind of piece throws here.
            canvas.Card(x, y, .8f, new(frame, ArtOf(picture)), new(name, $"Lv {level}", $"{cost}"));
            // The veil has to follow the card and come before the piece counter, which then stays
            // clear of it.
            if (i == 6) DrawLocked(canvas, x, y, "Arena 7");
            canvas.CardPieces(x, y + 157, 168, have, need);
            // Marks a card with enough pieces: 30 of 30 gets the dot, 18 of 20 doesn't.
            if (have >= need) canvas.Dot(x + 94, y - 134, "!", 36);
            if (i == 3) canvas.TagCentered(x + 60, y - 138, "NEW", KitColor.Red, 23);
        }
        canvas.DrawPieceCentered(new IconButtonPiece(72, KitColor.Gold, PressState.Off) { Sign = LineSign.Previous }, area.Left + 32, area.Top + 410);
        canvas.DrawPieceCentered(new IconButtonPiece(72, KitColor.Gold) { Sign = LineSign.Next }, area.Right - 32, area.Top + 410);

        SKRect TabArea(int i) => Rects.At(area.Left + 24 + i * 222, area.Top - 66, 206, 64);
    }

    private static void DrawFilters(SKCanvas canvas, SKRect strip)
    {
        canvas.FillRound(strip.Grow(4), 32, Palette.Ink);
        using (var paper = Paints.Vertical(strip, Strip, new(0xFFF8DFB4))) canvas.Round(strip, 29, paper);
        // Needs at least eight families in CardFamily.All. The eighth medal is centred at x 568; a
        // ninth would be at 636, against the Rarity button that starts at 640.
        for (var i = 0; i < 8; i++)
        {
            var family = CardFamily.All[i];
            family.DrawMedal(canvas, strip.Left + 54 + i * 68, strip.MidY, 24, family.Center);
        }
        canvas.Button(Rects.At(strip.Right - 530, strip.Top + 10, 214, 56), KitColor.Violet, new("Rarity") { Icon = "funnel#FFFFFF", OpensList = true, Size = 28 });
        canvas.Toggle(strip.Right - 286, strip.Top + 12, true);
        canvas.DrawLine("Show all", strip.Right - 156, strip.Top + 48, TextStyles.Label with { Size = 26 });
    }

    private static void DrawLocked(SKCanvas canvas, float x, float y, string reason)
    {
        // The .8 repeats the scale that DrawCollection gives the card; if one changes alone, the
        // veil no longer fits.
        canvas.FillRound(Rects.Around(x, y, CardPiece.CardWidth * .8f, CardPiece.CardHeight * .8f), 18, Palette.Night8.Opacity(.6f));
        canvas.DrawToy("locked", x, y - 26, 86);
        canvas.TagCentered(x, y + 50, reason, KitColor.Paper, 23);
    }

    private static void DrawDeck(SKCanvas canvas, SKRect area)
    {
        canvas.DrawPiece(new PaperPiece(area.Width, area.Height), area.Left, area.Top);
        canvas.Ribbon(area.MidX, area.Top, 380, 70, "Bomb Circus", KitColor.Violet);
        for (var i = 0; i < 5; i++)
        {
            // Button 2 sits exactly in the middle, as -168 + 2 * 84 is 0. Gold marks the chosen
            // deck, here fixed to the first.
            canvas.Button(Rects.Around(area.MidX - 168 + i * 84, area.Top + 88, 68, 60), i == 0 ? KitColor.Gold : KitColor.Paper, new($"{i + 1}") { Size = 32 });
        }

        canvas.DrawPiece(new WellPiece(area.Width - 52, 146, 24), area.Left + 26, area.Top + 136);
        canvas.DrawPiece(new PortraitPiece(124, Palette.Gold, new(0xFFFFE0B0), new(0xFFF08F5A)) { Hero = "Pimsy" }, area.Left + 40, area.Top + 146);
        canvas.DrawLine("Pimsy", area.Left + 186, area.Top + 184, TextStyles.Heading with { Size = 36 });
        canvas.DrawLine("Bomb tinkerer", area.Left + 186, area.Top + 214, TextStyles.Hint with { Size = 23 });
        canvas.Tag(area.Left + 186, area.Top + 248, "Lv 8", KitColor.Gold, 22);
        canvas.DrawCurrency(Currency.Mana, area.Left + 296, area.Top + 248, 34);
        // Typed in by hand: the costs in Deck add up to 31, which over ten cards is 3.1. A change
        // in Deck has to be worked out again here.
        canvas.DrawLine("3.1", area.Left + 320, area.Top + 257, TextStyles.Heading with { Size = 27 });
        canvas.Button(Rects.At(area.Right - 216, area.Top + 174, 168, 68), KitColor.Blue, new("Change") { Size = 31 });

        for (var i = 0; i < Deck.Length; i++)
        {
            var (picture, name, frame, cost) = Deck[i];
            canvas.Card(area.Left + 82 + i % 5 * 127, area.Top + 384 + i / 5 * 182, .49f, new(frame, ArtOf(picture)), new(name, Cost: $"{cost}"));
        }
        canvas.Button(Rects.At(area.Left + 34, area.Bottom - 110, 290, 84), KitColor.Green, new("Edit") { Icon = "pencil", Size = 42 });
        canvas.Button(Rects.At(area.Left + 348, area.Bottom - 110, 290, 84), KitColor.Gold, new("Use deck") { Size = 40 });
    }

    /// <summary>
    /// Draws the bottom bar with one wide tab at index open, while the others share the rest
    /// evenly. Needs two or more tabs, since the width is divided by their count less one. A hint
    /// on the open tab isn't drawn.
    /// </summary>
    internal static void DrawTabBar(SKCanvas canvas, int open, (string Icon, string Name, string Hint)[] tabs)
    {
        const float Top = 972;
        const float OpenWidth = 440;
        var width = (1920 - OpenWidth) / (tabs.Length - 1);
        canvas.DrawPiece(new TabBarPiece(1920), 0, Top);
        for (var i = 0; i < tabs.Length; i++)
        {
            var (icon, name, hint) = tabs[i];
            // Tabs after the open one shift by its extra width. With five tabs and open 1, width
            // is 1480 / 4 = 370, so tab 2 starts at 740 + 70 = 810 and tab 4 ends at 1920.
            var left = i * width + (i > open ? OpenWidth - width : 0);
            if (i == open)
            {
                canvas.DrawPiece(new MainTabPiece(OpenWidth - 12), left + 6, Top - 34);
                var style = TextStyles.Title with { Size = 44 };
                // Takes off half the name's width, so the icon's centre stays 66 left of where the
                // name begins, however long the name is.
                canvas.DrawToy(icon, left + OpenWidth / 2 - TextDrawing.WidthOf(name, style) / 2 - 30, Top + 32, 108, new(.042f, Palette.Ink), shadow: 5);
                canvas.DrawLineCentered(name, left + OpenWidth / 2 + 36, Top + 41, style);
                continue;
            }
            // A divider stands on a tab's left edge. Skipping open + 1 here, and the open tab by
            // the continue above, keeps both sides of the open tab free.
            if (i > 0 && i != open + 1) DrawDivider(canvas, left, Top + 20);
            canvas.DrawToy(icon, left + width / 2, Top + 38, 72, ToyLook.Small);
            canvas.DrawLine(name, left + width / 2, Top + 94, TextStyles.Hud with { Size = 25, Color = Palette.Mist }, TextAnchor.Middle);
            if (hint != "") canvas.Dot(left + width / 2 + 44, Top + 16, hint, 34);
        }
    }

    private static void DrawDivider(SKCanvas canvas, float x, float top)
    {
        using var dark = Paints.Line(Palette.Ink.Opacity(.45f), 3);
        canvas.DrawLine(x, top, x, top + 72, dark);
        // The light line, 3 to the right of the dark one, makes the divider look carved in.
        using var light = Paints.Line(Palette.Lilac.Opacity(.25f), 2);
        canvas.DrawLine(x + 3, top, x + 3, top + 72, light);
    }
}
