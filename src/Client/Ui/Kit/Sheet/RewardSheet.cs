/*
 * Paints a still picture of an opened chest presenting a card, with what was won so far on the
 * left and the number of gifts left at the lower right. Draw works from back to front: burst,
 * beam, ground, confetti, chest, loot, card, then texts and button, so moving a call changes what
 * covers what. Positions are absolute on a 1920 by 1080 picture, with the chest and the card lined
 * up on x = 960.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame;

/// <summary>The moment when a chest gives a card: light, chest, loot and confetti around it.</summary>
public static class RewardSheet
{
    private static readonly (Currency Thing, float X, float Y, float Size, float Degrees)[] Loot =
    [
        (Currency.Coin, 742, 770, 62, 0), (Currency.Coin, 1196, 742, 54, 0), (Currency.Diamond, 1150, 806, 56, 18), (Currency.Diamond, 786, 690, 44, -16),
        (Currency.Coin, 1098, 690, 40, 0), (Currency.Soul, 700, 860, 56, -14), (Currency.Coin, 1228, 866, 66, 0),
    ];

    private static readonly (float X, float Y, float Size)[] Sparkles =
        [(748, 232, 34), (1180, 270, 22), (1168, 560, 36), (738, 520, 22), (800, 690, 16), (1120, 700, 18), (712, 400, 16)];

    public static void Draw(SKCanvas canvas)
    {
        canvas.DrawPiece(new BurstPiece(1920, 1080, CardFrame.Epic), 0, 0);
        DrawBeam(canvas);
        DrawGround(canvas);
        Confetti.Draw(canvas, new(960, 430), 1);
        canvas.DrawChest(ChestKind.Find("magic"), 960, 930, 1.44f, open: true);
        foreach (var (thing, x, y, size, degrees) in Loot)
        {
            // The canvas is moved and turned first and the currency drawn at 0, 0, so a piece
            // turns about its own place and not about the screen's corner.
            using (canvas.Placed(x, y, 1, degrees)) canvas.DrawCurrency(thing, 0, 0, size);
        }

        // The glow must come before the card to shine from behind it; the sparkles and the tag
        // come after it and lie on top.
        canvas.Glow(960, 400, 360, Palette.White, .6f);
        canvas.Card(960, 402, 1.4f, new(CardFrame.Epic, CollectionSheet.ArtOf("FreezeRay")) { Glowing = true }, new("Freeze Ray", "Lv 4", "5"), -2.5f);
        foreach (var (x, y, size) in Sparkles) canvas.Sparkle(x, y, size, new(0xFFFFF9DC));
        canvas.TagCentered(1104, 176, "NEW", KitColor.Red, 36);

        DrawTexts(canvas);
        DrawSoFar(canvas);
        DrawRest(canvas, 1690, 880, "3");
        canvas.Button(Rects.At(1690, 40, 190, 78), KitColor.Night, new("Skip") { Size = 38 });
    }

    /// <summary>The light that rises from the open chest.</summary>
    private static void DrawBeam(SKCanvas canvas)
    {
        using var beam = CanvasShapes.Polygon(new(820, 872), new(560, 120), new(1360, 120), new(1100, 872));
        SKColor[] fading = [new SKColor(0xFFFFE58A).Opacity(.85f), new SKColor(0xFFFFF6D8).Opacity(.22f), Palette.White.Opacity(0)];
        // The fade runs upwards from y = 872: opacity .85 at the chest, .22 halfway at y = 496 and
        // 0 at y = 120, so the beam has no visible upper end. The blur softens its slanting sides.
        using var shine = Paints.Between(new(0, 872), new(0, 120), fading, [0, .5f, 1]).Blurred(16);
        canvas.DrawPath(beam, shine);
    }

    private static void DrawGround(SKCanvas canvas)
    {
        using (var floor = Paints.Vertical(Rects.At(0, 900, 1920, 180), new(0xFF5A3CC0), Palette.Night8))
        {
            // The curve peaks at y = 910, halfway between its ends at 960 and its control point at
            // 860. The gradient starts at 900 and so covers the whole hill.
            canvas.DrawPath(SvgPaths.Get("M0,960Q960,860 1920,960L1920,1080L0,1080Z"), floor);
        }
        canvas.OutlinePath(SvgPaths.Get("M0,960Q960,860 1920,960"), Palette.Lilac.Opacity(.5f), 4);
        canvas.FillOval(960, 988, 250, 32, Palette.Ink.Opacity(.6f), 10);
    }

    private static void DrawTexts(SKCanvas canvas)
    {
        canvas.DrawLine("Epic card", 960, 96, TextStyles.Display with { Size = 68, BottomColor = new(0xFFF0B8FF) }, TextAnchor.Middle);
        canvas.DrawLine("x4", 1226, 400, TextStyles.Display with { Size = 120, Outline = .083f, Shadow = .05f });
        canvas.CardPieces(1380, 468, 300, 12, 20);
        // Must agree with the pieces above: 20 needed less 12 held leaves 8.
        canvas.DrawLine("8 more to level 5", 1234, 524, TextStyles.Hud with { Size = 30 });
        canvas.DrawLine("Tap to open the next one", 960, 1052, TextStyles.Scene with { Size = 34 }, TextAnchor.Middle);
    }

    private static void DrawSoFar(SKCanvas canvas)
    {
        canvas.DrawLine("So far", 96, 300, TextStyles.Hud with { Size = 32, Color = new(0xFFEDE4FF) });
        string[] amounts = ["+ 350", "+ 12", "x 9"];
        for (var i = 0; i < amounts.Length; i++)
        {
            // Panels start at 322, 436 and 550. The pictures drawn after the loop sit 44 below
            // those starts, at 366, 480 and 594, so a new step of rows must be carried over to
            // them by hand.
            var y = 322 + i * 114;
            canvas.DrawPiece(new NightPiece(300, 96, 30) { Opacity = .92f }, 84, y);
            canvas.DrawLine(amounts[i], 212, y + 62, TextStyles.Title with { Size = 44 });
        }
        canvas.DrawCurrency(Currency.Coin, 146, 366, 74);
        canvas.DrawCurrency(Currency.Diamond, 146, 480, 78);
        canvas.Card(146, 594, .25f, new(CardFrame.Normal, CollectionSheet.ArtOf("Banana")), new("Banana Peel", Cost: "1"));
    }

    /// <summary>How many more gifts the chest holds.</summary>
    private static void DrawRest(SKCanvas canvas, float x, float y, string count)
    {
        // Four discs, each smaller than the last, leave rings of the ones below: 6 of ink, 13 of
        // gold and 3 of ink around the violet face. The gradient boxes, 144 and 112, are twice the
        // radii they fill.
        canvas.FillCircle(x, y, 78, Palette.Ink);
        using (var rim = Paints.Vertical(Rects.Around(x, y, 144), new(0xFFFFE98A), new(0xFFF59A2C))) canvas.DrawCircle(x, y, 72, rim);
        canvas.FillCircle(x, y, 59, Palette.Ink);
        using (var face = Paints.Vertical(Rects.Around(x, y, 112), new(0xFF8E6BF0), KitColor.Violet.Lip)) canvas.DrawCircle(x, y, 56, face);
        canvas.DrawLineCentered(count, x, y, TextStyles.Title with { Size = 84, Outline = .083f });
        canvas.DrawLine("to open", x, y + 118, TextStyles.Scene with { Size = 32 }, TextAnchor.Middle);
    }
}
