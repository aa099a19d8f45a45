/*
 * Extends the canvas with methods that draw a kit piece and then its text, icon or hint on top.
 * Sizes and places of the text mostly follow from the piece, and where the text decides the
 * piece's width, as in Dot and Tag, it is measured first with the same style that draws it.
 * Feature and Tab pass their hints on to Dot. KitSheet uses these helpers to fill its columns.
 */
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>Pieces together with their texts, as a screen would show them: for sheets of samples.</summary>
internal static class SheetDrawing
{
    /// <summary>What a sprite's recipe draws.</summary>
    public static KitPiece PieceOf(string sprite) =>
        GameSprites.Catalog.Find(sprite)?.TryBuild(out _) ?? throw new ArgumentException($"The recipe of {sprite} is missing or wrong.");

    public static void Button(this SKCanvas canvas, SKRect area, KitColor color, ButtonCaption caption, PressState state = PressState.Idle)
    {
        // The caption is drawn inside the same shift as the button and receives it, so both count
        // from the button's upper left corner.
        var button = new ButtonPiece(area.Width, area.Height, color, state);
        using (canvas.Placed(area.Left, area.Top))
        {
            button.Draw(canvas);
            caption.Draw(canvas, button);
        }
    }

    public static void Dot(this SKCanvas canvas, float x, float y, string text, float size)
    {
        var style = TextStyles.Count with { Size = size * .66f };
        // A single character gets a dot as wide as it is high; longer texts stretch it to their
        // own width plus half the size. At size 32, "2" gives a width of 32 and "12" gives the
        // text's width plus 16.
        var width = text.Length > 1 ? TextDrawing.WidthOf(text, style) + size * .5f : size;
        canvas.DrawPieceCentered(new HintDotPiece(size, width), x, y);
        canvas.DrawLineCentered(text, x, y, style);
    }

    /// <summary>Draws a tag from its left end and returns its width.</summary>
    public static float Tag(this SKCanvas canvas, float x, float y, string text, KitColor color, float size = 23)
    {
        var style = (color.IsLight ? TextStyles.Heading : TextStyles.Tag) with { Size = size };
        // Width and height grow with the text size: at 23 the tag is 26.45 wider than its text and
        // 34.5 high. Here y is the middle of the tag, while x is its left end.
        var tag = new TagPiece(TextDrawing.WidthOf(text, style) + size * 1.15f, size * 1.5f, color);
        canvas.DrawPiece(tag, x, y - tag.Height / 2);
        canvas.DrawLineCentered(text, x + tag.Width / 2, y, style);
        return tag.Width;
    }

    public static void Feature(this SKCanvas canvas, float x, float y, FeaturePiece feature, string name, string hint)
    {
        var half = feature.Size / 2;
        canvas.DrawPieceCentered(feature, x, y);
        canvas.DrawLine(name, x, y + half + 4, TextStyles.Scene, TextAnchor.Middle);
        // The dot sits on the upper right corner, 6 inwards on both axes; an empty hint leaves it
        // out.
        if (hint != "") canvas.Dot(x + half - 6, y - half + 6, hint, 36);
    }

    public static void Ribbon(this SKCanvas canvas, float x, float y, float width, float height, string title, KitColor color)
    {
        canvas.DrawPieceCentered(new RibbonPiece(width, height, color), x, y);
        // A title wider than the ribbon less 40 shrinks instead of running over the ends. For the
        // sheet's ribbon of 250 x 58 that means size 31.9 and at most 210 of width.
        canvas.DrawLineCentered(title, x, y - 3.5f, TextStyles.Title with { Size = height * .55f }, width - 40);
    }

    public static void Toggle(this SKCanvas canvas, float x, float y, bool on)
    {
        var toggle = new TogglePiece(on);
        canvas.DrawPiece(toggle, x, y);
        // Only the ON word keeps an outline, in the lip colour of green; OFF is plain dark text.
        var style = TextStyles.Button with { Size = 22, Shadow = 0, Outline = on ? .12f : 0 };
        style = on ? style with { OutlineColor = KitColor.Green.Lip } : style with { Color = Palette.Night4 };
        canvas.DrawLineCentered(on ? "ON" : "OFF", x + toggle.WordCenter, y + toggle.Height / 2, style);
    }

    public static void Currency(this SKCanvas canvas, SKRect area, Currency currency, string amount)
    {
        var bar = new CurrencyBarPiece(area.Width, area.Height, currency);
        canvas.DrawPiece(bar, area.Left, area.Top);
        canvas.DrawLineCentered(amount, area.Left + bar.NumberCenter, area.MidY, TextStyles.Hud with { Size = area.Height * .62f, Outline = .085f });
    }

    /// <summary>How many pieces of a card are there, and how many the next level needs.</summary>
    public static void CardPieces(this SKCanvas canvas, float x, float y, float width, int have, int need)
    {
        var full = have >= need;
        var left = x - width / 2;
        // The cast keeps the division from being done in integers, where 3 of 4 would give 0
        // instead of .75. The bar starts 14 right of the left edge to leave room for the arrow,
        // which is drawn last and overlaps its start. The count's centre, 7 right of x, is
        // therefore the middle of the bar and not of the whole.
        canvas.DrawPiece(new BarPiece(width - 14, 26, full ? Palette.Full : Palette.Own, (float)have / need), left + 14, y - 13);
        canvas.DrawLineCentered($"{have}/{need}", left + 7 + width / 2, y, TextStyles.Hud with { Weight = 700, Size = 22, Outline = .13f });
        canvas.DrawPieceCentered(new LevelArrowPiece(full), left + 10, y - 1);
    }

    public static void Card(this SKCanvas canvas, float x, float y, float scale, CardPiece card, CardTexts texts, float degrees = 0)
    {
        using (canvas.Placed(x, y, scale, degrees))
        {
            // Moving by half the card after placing it makes the card turn and scale around its
            // own centre at x, y. The texts then share the card's coordinates.
            canvas.Translate(-card.Width / 2, -card.Height / 2);
            card.Draw(canvas);
            texts.Draw(canvas);
        }
    }

    /// <summary>A tab with its word; to be drawn after its panel.</summary>
    public static void Tab(this SKCanvas canvas, SKRect area, string name, bool open, ArtIcon? icon = null, string hint = "", SKColor? panel = null)
    {
        canvas.DrawPiece(new TabPiece(area.Width, area.Height, open) { PanelColor = panel ?? Palette.Paper }, area.Left, area.Top);
        var style = open ? TextStyles.Heading : TextStyles.Hud with { Weight = 700, Outline = .09f, Color = new(0xFFEDE4FF) };
        style = style with { Size = 29 };
        // An icon reserves 44, and icon and word are centred together. With a word 80 wide, the
        // icon is placed 46 left of the middle and the word is centred 22 right of it, so it spans
        // from -18 to 62. Without an icon the word stands in the middle.
        var (room, middle) = (icon == null ? 0 : 44, area.MidY + (open ? -1 : 3));
        if (icon is { } picture) canvas.DrawToy(picture, area.MidX - (TextDrawing.WidthOf(name, style) + room) / 2 + 16, middle, 44);
        canvas.DrawLineCentered(name, area.MidX + room / 2, middle, style);
        if (hint != "") canvas.Dot(area.Right - 8, area.Top + 6, hint, 32);
    }
}
