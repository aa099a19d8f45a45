/*
 * Paints a still picture of two popups, a card's details on the left and a question on the right,
 * over the collection screen. Draw sets the order: the screen, then the dimming, then the popups,
 * because later strokes cover earlier ones. Each popup gets a rectangle and places its parts by
 * offsets from that rectangle's edges, so it moves as a whole when its position in Draw changes.
 * Texts and numbers are written into the code, and no tap is handled.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame;

/// <summary>Popups over a dimmed screen: a card's details and a question.</summary>
public static class PopupSheet
{
    /// <summary>
    /// The order here is the order on screen, left to right and then down. An empty Gain leaves the
    /// right end of its field blank.
    /// </summary>
    private static readonly (string Icon, string Name, string Value, string Gain)[] Attributes =
    [
        ("hourglass-not-done", "Lasts", "1 turn", ""), ("collision", "Damage", "320", "+24"), ("straight-ruler", "Reach", "6 slots", ""),
        ("bullseye", "Area", "5 slots", ""), ("@mana", "Mana", "5", ""), ("shield", "Pierces", "40%", "+4%"),
    ];

    public static void Draw(SKCanvas canvas)
    {
        CollectionSheet.Draw(canvas);
        Dim(canvas);
        DrawCardInfo(canvas, Rects.At(86, 144, 1090, 822));
        DrawQuestion(canvas, Rects.At(1262, 262, 590, 540));
    }

    /// <summary>What lies between a popup and the screen behind it.</summary>
    private static void Dim(SKCanvas canvas)
    {
        using (var night = Paints.Fill(Palette.Night9.Opacity(.66f))) canvas.DrawPaint(night);
        // The glow lies on top of the even dark layer. Its radius of 1150 reaches past the point
        // (0, 1080), about 1111 away, so the fade does not stop short of the corner.
        using var light = Paints.Radial(new(960, 520), 1150, [new SKColor(0xFF5B45C8).Opacity(.34f), Palette.Night9.Opacity(.25f)]);
        canvas.DrawPaint(light);
    }

    private static void DrawCardInfo(SKCanvas canvas, SKRect area)
    {
        // Drawn before the paper, which covers it wherever they meet; the Info tab comes after the
        // paper and lies on top.
        canvas.Tab(Rects.At(area.Left + 652, area.Top - 58, 186, 58), "Mastery", false, hint: "!");
        canvas.DrawPiece(new PaperPiece(area.Width, area.Height, 40) { Lip = 12, Shadow = .6f }, area.Left, area.Top);
        canvas.Tab(Rects.At(area.Left + 452, area.Top - 58, 186, 58), "Info", true);

        DrawShowcase(canvas, Rects.At(area.Left + 34, area.Top + 36, 376, 620));
        var left = area.Left + 446;
        canvas.DrawLine("Freeze Ray", left, area.Top + 80, TextStyles.Heading with { Size = 54 });
        // Tag's result is used as the width it took, so the next one starts 14 further on: a first
        // tag 90 wide puts the second at left + 104.
        var tag = left + canvas.Tag(left, area.Top + 116, "Epic", KitColor.Violet, 24) + 14;
        tag += canvas.Tag(tag, area.Top + 116, "Attack", KitColor.Red, 24) + 14;
        canvas.Tag(tag, area.Top + 116, "Level 4", KitColor.Gold, 24);
        canvas.DrawWrapped(
            "Freezes a rival anywhere on the board. Frozen players cannot throw the dice until their next turn ends, and the ice looks good on nobody.", left, area.Top + 178, 606, TextStyles.Body);
        // Two columns, three rows: index 5 gives 5 % 2 = 1 and 5 / 2 = 2, so it lies 306 to the
        // right and 152 down. Fields of 294 and a gap of 12 make 600, the width of the well and of
        // the price button below.
        for (var i = 0; i < Attributes.Length; i++) DrawAttribute(canvas, Rects.At(left + i % 2 * 306, area.Top + 278 + i / 2 * 76, 294, 62), Attributes[i]);

        canvas.DrawPiece(new WellPiece(600, 134, 24), left, area.Top + 522);
        canvas.DrawToy("scroll", left + 58, area.Top + 586, 76, degrees: -6);
        canvas.DrawLine("Show next level", left + 114, area.Top + 580, TextStyles.Heading with { Size = 30 });
        canvas.DrawLine("See what level 5 brings", left + 114, area.Top + 616, TextStyles.Hint with { Size = 25 });
        canvas.Toggle(left + 462, area.Top + 563, true);

        canvas.Button(Rects.At(area.Left + 34, area.Top + 688, 376, 92), KitColor.Blue, new("Find cards") { Icon = "magnifying-glass-tilted-left", Size = 40 });
        DrawPriceButton(canvas, Rects.At(left, area.Top + 688, 600, 92), "Upgrade", "1 200");
        // Centred near the corner, so that 20 of its 76 units hang over the right edge and 30 over
        // the top. It has to follow the paper to stay visible.
        canvas.DrawPieceCentered(new IconButtonPiece(76, KitColor.Red) { Sign = LineSign.Close }, area.Right - 18, area.Top + 8);
    }

    private static void DrawShowcase(SKCanvas canvas, SKRect area)
    {
        // The ring's radius of 32 is the inner 28 plus the 4 it grows by, which keeps the border
        // even round the corners.
        canvas.FillRound(area.Grow(4), 32, Palette.Ink);
        SKColor[] colors = [new(0xFFB9A2FF), new(0xFF6F4FD8), new(0xFF43309A)];
        var middle = new SKPoint(area.MidX, area.Top + 250);
        using (canvas.Within(area, 28))
        {
            using (var light = Paints.Radial(middle, 420, colors, [0, .6f, 1])) canvas.DrawRect(area, light);
            using var ray = Paints.Fill(Palette.White.Opacity(.1f));
            canvas.Rays(middle, 12, 600, .24f, ray);
        }
        canvas.Card(area.MidX, area.Top + 242, 1.3f, new(CardFrame.Epic, CollectionSheet.ArtOf("FreezeRay")), new("Freeze Ray", "Lv 4", "5"));
        canvas.CardPieces(area.MidX, area.Top + 514, 270, 20, 20);
        canvas.DrawLine("Used 128 times", area.MidX, area.Top + 576, TextStyles.Hint with { Size = 24, Color = Palette.Mist }, TextAnchor.Middle);
    }

    private static void DrawAttribute(SKCanvas canvas, SKRect area, (string Icon, string Name, string Value, string Gain) attribute)
    {
        canvas.DrawPiece(new FieldPiece(area.Width, area.Height), area.Left, area.Top);
        canvas.DrawPiece(new TilePiece(attribute.Icon, KitColor.Violet.Bottom, 50), area.Left + 6, area.Top + 6);
        canvas.DrawLine(attribute.Name, area.Left + 66, area.Top + 25, TextStyles.Hint with { Size = 20 });
        canvas.DrawLine(attribute.Value, area.Left + 66, area.Top + 52, TextStyles.Heading with { Size = 28 });
        canvas.DrawLine(attribute.Gain, area.Right - 14, area.Top + 50, TextStyles.Heading with { Size = 25, Color = Palette.Good }, TextAnchor.End);
    }

    private static void DrawPriceButton(SKCanvas canvas, SKRect area, string text, string price)
    {
        var button = new ButtonPiece(area.Width, area.Height, KitColor.Gold);
        // Inside this block the button's top left corner is the origin, so area.Left and area.Top
        // must not be added again. At a width of 600 the price's shade is centred on 444 and runs
        // from 318 to 570.
        using (canvas.Placed(area.Left, area.Top))
        {
            button.Draw(canvas);
            var face = button.Face;
            canvas.DrawLineCentered(text, area.Width * .28f, face.MidY, TextStyles.Button with { Size = 46 });
            // A shade on the button's own colour, where the price lies.
            canvas.FillRound(Rects.Around(area.Width * .74f, face.MidY, 252, 60), 30, new SKColor(0xFFA85510).Opacity(.35f));
            canvas.DrawCurrency(Currency.Coin, area.Width * .74f - 90, face.MidY, 54);
            canvas.DrawLineCentered(price, area.Width * .74f + 20, face.MidY, TextStyles.Button with { Size = 42 });
        }
    }

    private static void DrawQuestion(SKCanvas canvas, SKRect area)
    {
        canvas.DrawPiece(new PaperPiece(area.Width, area.Height, 40) { Lip = 12, Shadow = .6f }, area.Left, area.Top);
        canvas.Ribbon(area.MidX, area.Top + 4, 400, 82, "Leave union?", KitColor.Red);
        canvas.Glow(area.MidX, area.Top + 168, 130, new(0xFFFFE9A8));
        canvas.DrawToy("door", area.MidX, area.Top + 168, 150, new(.04f, Palette.Ink), shadow: 6);
        canvas.DrawToy("waving-hand", area.MidX + 74, area.Top + 202, 76, ToyLook.Small, 14);

        var body = TextStyles.Body with { Weight = 600, Size = 28 };
        // The sentence is split by hand over two calls, 38 apart; a longer text needs a new split.
        canvas.DrawLine("You lose your seat in the", area.MidX, area.Top + 300, body, TextAnchor.Middle);
        canvas.DrawLine("land war and 240 union coins.", area.MidX, area.Top + 338, body, TextAnchor.Middle);
        canvas.DrawLine("You can come back in 24 hours.", area.MidX, area.Top + 376, TextStyles.Hint with { Size = 28 }, TextAnchor.Middle);
        // With a height of 540 the buttons keep 34 free below them, as at the sides, and 22
        // between them.
        canvas.Button(Rects.At(area.Left + 34, area.Top + 418, 250, 88), KitColor.Blue, new("Stay") { Size = 42 });
        canvas.Button(Rects.At(area.Right - 284, area.Top + 418, 250, 88), KitColor.Red, new("Leave") { Size = 42 });
    }
}
