/*
 * Draws the lobby's interface with fixed sample values around a middle that a callback may fill.
 * The order counts: background, island, side features and header come first, then a shade that
 * darkens what lies below it, then chests, battle buttons and the tab bar, which stay bright.
 * DrawFeatures serves both side tables with a different x. The resources in the header and the tab
 * bar come from CollectionSheet.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame;

/// <summary>The lobby's interface; the place in the middle belongs to the player's island.</summary>
public static class LobbySheet
{
    private static readonly (string Icon, string Name, uint Tint, string Hint)[] LeftFeatures =
    [
        ("scroll", "Quests", 0xFFF0A030, "3"), ("calendar", "Daily", 0xFF4FC07A, "!"), ("slot-machine", "Lottery", 0xFFE85A8C, ""),
        ("crown", "Crowns", 0xFF8A5BE0, "2"), ("film-projector", "Replays", 0xFF4F8AE8, ""), ("backpack", "Bag", 0xFF2C9A8A, ""),
    ];

    /// <summary>
    /// The hint "locked" is a marker and not a text to show; DrawFeatures tells it apart.
    /// </summary>
    private static readonly (string Icon, string Name, uint Tint, string Hint)[] RightFeatures =
    [
        ("envelope", "Mail", 0xFF4F8AE8, "5"), ("handshake", "Friends", 0xFF4FC07A, ""), ("trophy", "Ranking", 0xFF4448B8, ""),
        ("house-with-garden", "Home", 0xFFE85A8C, "!"), ("party-popper", "Party", 0xFF8A5BE0, ""), ("admission-tickets", "Event", 0xFF8A5BE0, "locked"),
    ];

    public static void Draw(SKCanvas canvas) => Draw(canvas, null);

    /// <param name="island">Draws what stands in the middle.</param>
    public static void Draw(SKCanvas canvas, Action<SKCanvas>? island)
    {
        // Without a callback nothing is drawn in the middle, so another background is chosen to
        // fill it.
        canvas.DrawPiece(SheetDrawing.PieceOf(island is null ? "Sprite/BattleBG/ToyHarbour" : "Sprite/BattleBG/Dusk"), 0, 0);
        island?.Invoke(canvas);
        DrawFeatures(canvas, 86, LeftFeatures);
        DrawFeatures(canvas, 1698, RightFeatures);
        DrawTop(canvas);

        // Clear at y 700 and darkest at 980. The tab bar begins at 972 and covers the lower end.
        using (var shade = Paints.Vertical(Rects.At(0, 700, 1920, 280), new SKColor(0xFF3B2A8C).Opacity(0), new SKColor(0xFF2F1F74).Opacity(.72f)))
        {
            canvas.DrawRect(Rects.At(0, 700, 1920, 280), shade);
        }
        DrawChests(canvas, 40, 744);
        DrawBattle(canvas);
        CollectionSheet.DrawTabBar(canvas, 2, [("shopping-bags", "Shop", "!"), ("joker", "Cards", "2"), ("crossed-swords", "Lobby", ""), ("top-hat", "Heroes", ""), ("shield", "Union", "!")]);
    }

    private static void DrawFeatures(SKCanvas canvas, float x, (string Icon, string Name, uint Tint, string Hint)[] features)
    {
        for (var i = 0; i < features.Length; i++)
        {
            var (icon, name, tint, hint) = features[i];
            // Two in a row, 136 apart, with rows 142 apart: entry 5 on the right lands at (1834,
            // 496). "locked" becomes the piece's flag and an empty hint, so the word itself
            // doesn't appear.
            canvas.Feature(x + i % 2 * 136, 212 + i / 2 * 142, new(icon, new(tint), hint == "locked"), name, hint == "locked" ? "" : hint);
        }
    }

    private static void DrawTop(SKCanvas canvas)
    {
        canvas.DrawPiece(new NightPiece(330, 92), 70, 26);
        canvas.DrawPiece(new PortraitPiece(116, Palette.Gold) { Hero = "Dicewright" }, 22, 16);
        canvas.DrawLine("Alexandra", 152, 62, TextStyles.Hud with { Size = 30 }, maxWidth: 230);
        // The fill of .62 and the text 620 / 1000 are set separately, so change both. The star
        // follows later because it covers the bar's left end.
        canvas.DrawPiece(new BarPiece(200, 22, new(0xFF8CF06A), .62f), 178, 78);
        canvas.DrawLineCentered("620 / 1000", 278, 89, TextStyles.Tag with { Size = 19, Outline = .13f });
        canvas.DrawPieceCentered(new LevelStarPiece(48), 168, 89);
        canvas.DrawLineCentered("14", 168, 89, TextStyles.Tag);
        canvas.Dot(132, 24, "!", 34);

        canvas.DrawPiece(new NightPiece(552, 50, 25) { HasLip = false, Opacity = .9f }, 430, 34);
        canvas.DrawToy("megaphone", 462, 58, 46);
        // Starts at 498 and may take 462, so it ends by 960, inside the strip that reaches to 982.
        canvas.DrawLine("Union war opens at 20:00 – pick your land!", 498, 67, TextStyles.Label with { Weight = 500, Color = new(0xFFF3ECFF) }, maxWidth: 462);
        CollectionSheet.DrawResources(canvas);
    }

    private static void DrawChests(SKCanvas canvas, float x, float y)
    {
        Slot(0, new(ChestSlotState.Ready, ChestKind.Find("gold")), "", "Open!", TextStyles.Display with { Size = 38 });
        Slot(1, new(ChestSlotState.Opening, ChestKind.Find("silver")), "2h 14m", "", TextStyles.Hud);
        // This price stands in slot 1, which gets an empty foot above. It is placed from x by hand
        // and has to move along if the 212 in Slot changes.
        canvas.DrawCurrency(Currency.Diamond, x + 280, y + 150, 38);
        canvas.DrawLineCentered("12", x + 324, y + 150, TextStyles.Title with { Size = 32 });
        Slot(2, new(ChestSlotState.Waiting, ChestKind.Find("magic")), "8h", "Next up", TextStyles.Hud with { Size = 25 });
        Slot(3, new(ChestSlotState.Empty), "", "", TextStyles.Hud);
        canvas.DrawLineCentered("Win a chest", x + 734, y + 89, TextStyles.Label with { Size = 27, Color = Palette.Night4 });

        var key = new ButtonPiece(120, 140, KitColor.Violet) { Radius = 28 };
        canvas.DrawPiece(key, x + 856, y + 20);
        canvas.DrawToy("old-key", x + 916, y + 78, 86);
        canvas.DrawLine("Open all", x + 916, y + 146, TextStyles.Hud with { Size = 22 }, TextAnchor.Middle);
        canvas.Dot(x + 968, y + 24, "2", 36);

        // Draws one slot with its texts, using the canvas, x and y of DrawChests. Slots are 212
        // apart, so with x = 40 they start at 40, 252, 464 and 676. An empty foot or above leaves
        // that text out.
        void Slot(int place, ChestSlotPiece slot, string above, string foot, TextStyle style)
        {
            var left = x + place * 212;
            canvas.DrawPiece(slot, left, y);
            if (foot != "") canvas.DrawLineCentered(foot, left + slot.Width / 2, y + slot.FootLine, style);
            if (above == "") return;
            // The plate reaches from y - 16 to y + 20, so its middle is y + 2, the line on which
            // the time is centred.
            canvas.DrawPiece(new NightPiece(128, 36, 18) { HasLip = false }, left + 34, y - 16);
            canvas.DrawLineCentered(above, left + slot.Width / 2, y + 2, TextStyles.Hud with { Size = 25 });
        }
    }

    private static void DrawBattle(SKCanvas canvas)
    {
        canvas.DrawPiece(new NightPiece(334, 82, 24), 1060, 752);
        canvas.DrawToy("trophy", 1102, 788, 86, shadow: 3);
        canvas.DrawLine("1 284", 1154, 790, TextStyles.Title with { Size = 36, Color = new(0xFFFFE79A) });
        canvas.DrawLine("Arena 6", 1370, 788, TextStyles.Hud with { Size = 23, Color = Palette.Night4 }, TextAnchor.End);
        canvas.DrawPiece(new BarPiece(216, 16, Palette.Gold, .56f), 1154, 802);
        canvas.Button(Rects.At(1060, 856, 334, 74), KitColor.Blue, new("Challenge") { Icon = "bullseye", Size = 37 });
        canvas.Dot(1388, 858, "!", 34);

        var area = Rects.At(1424, 752, 460, 178);
        // Goes under the button and is 16 larger on its sides, so it shows as a glow around it.
        canvas.SoftShadow(area.Grow(16), 60, new SKColor(0xFFFFF0A0).Opacity(.75f), 26);
        canvas.DrawPiece(new ButtonPiece(area.Width, area.Height, KitColor.Gold) { Radius = 46 }, area.Left, area.Top);
        canvas.DrawToy("crossed-swords", area.Left + 92, area.Top + 78, 142, shadow: 6);
        // Centred at 302 and not at the button's middle of 230, because the swords take up the
        // left part.
        canvas.DrawLine("Battle", area.Left + 302, area.Top + 92, TextStyles.Display with { Size = 80, BottomColor = new(0xFFFFF6C8) }, TextAnchor.Middle);
        canvas.DrawLine("Toy Harbour", area.Left + 302, area.Top + 136, TextStyles.Label with { Size = 29, Color = new(0xFF7A3A12) }, TextAnchor.Middle);
        // The sparkles use fixed screen positions, not area, so they have to be moved by hand
        // along with the button.
        canvas.Sparkle(1870, 760, 22, Palette.White);
        canvas.Sparkle(1444, 772, 14, Palette.White);
        canvas.Sparkle(1850, 900, 12, Palette.White);
    }
}
