/*
 * Draws the sample column for progress bars, badges, list rows, portraits and chests. DrawLists
 * sets the headings and passes each block its position; DrawRows feeds Row with the variants a
 * list entry can take. Pieces are painted before the texts and icons that stand on them, so the
 * order of calls within a block matters.
 */
using SkiaSharp;

namespace ZarnGame.Ui;

public static partial class KitSheet
{
    private static void DrawLists(SKCanvas canvas, float x, float width)
    {
        Heading(canvas, "PROGRESS", x, 42, width);
        LifeBar(canvas, x, 66, width, Palette.Own, .72f, "1840");
        LifeBar(canvas, x, 112, width, Palette.Enemy, .38f, "960");
        canvas.CardPieces(x + 118, 172, 236, 12, 20);
        canvas.CardPieces(x + 376, 172, 236, 20, 20);

        Heading(canvas, "BADGES", x, 234, width);
        DrawBadges(canvas, x);
        Heading(canvas, "LIST ROWS", x, 390, width);
        DrawRows(canvas, x, 412, width);
        Heading(canvas, "PORTRAIT FRAMES", x, 730, width);
        DrawPortraits(canvas, x + 4, 752);
        Heading(canvas, "CHESTS", x, 884, width);
        // The spacing is fixed at 100, so a further kind of chest makes the row longer, not
        // tighter.
        for (var i = 0; i < ChestKind.All.Count; i++) canvas.DrawChest(ChestKind.All[i], x + 48 + i * 100, 998, .43f);
    }

    /// <summary>
    /// The bar starts 16 units in and still ends at x + width, which leaves room for the heart
    /// drawn over its left end. The text is centred on the bar, not on the column: at width 448
    /// that is x + 232. It is passed separately from the bar's fill and not checked against it.
    /// </summary>
    private static void LifeBar(SKCanvas canvas, float x, float y, float width, SKColor color, float value, string life)
    {
        canvas.DrawPiece(new BarPiece(width - 16, 28, color, value) { Ticks = true }, x + 16, y);
        canvas.DrawLineCentered(life, x + 16 + (width - 16) / 2, y + 14, TextStyles.Hud with { Weight = 700, Size = 27, Outline = .13f });
        canvas.DrawCurrency(Currency.Heart, x + 12, y + 14, 42);
    }

    private static void DrawBadges(SKCanvas canvas, float x)
    {
        (string Text, KitColor Color)[] tags =
            [("NEW", KitColor.Red), ("Level 4", KitColor.Gold), ("Epic", KitColor.Violet), ("Arena 7", KitColor.Paper), ("−20%", KitColor.Green)];
        var left = x + 3;
        // Each tag is drawn at the running left edge, and the width it returns moves that edge on:
        // after a tag 60 wide the next one starts 73 further right.
        foreach (var (text, color) in tags) left += canvas.Tag(left, 270, text, color) + 13;

        canvas.Dot(x + 16, 322, "!", 36);
        canvas.Dot(x + 64, 322, "9", 36);
        canvas.Dot(x + 118, 322, "24", 36);
        canvas.DrawPieceCentered(new LevelStarPiece(), x + 178, 322);
        canvas.DrawLineCentered("14", x + 178, 322, TextStyles.Hud with { Weight = 700, Size = 24 });
        ArtIcon[] buffs = ["baby-angel", "shield", "snowflake"];
        for (var i = 0; i < buffs.Length; i++)
        {
            // The pair is the upper left corner of the buff, and CountCenter is added to it to
            // place the number.
            var (middle, top) = (x + 219 + i * 54, 299);
            canvas.DrawPiece(new BuffPiece(buffs[i]), middle, top);
            canvas.DrawLineCentered(
                $"{i + 1}", middle + BuffPiece.CountCenter.X, top + BuffPiece.CountCenter.Y, TextStyles.Count with { Size = 18 });
        }
        canvas.DrawToy("locked", x + 424, 320, 46);
        canvas.DrawToy("check-mark-button", x + 474, 322, 40);
    }

    /// <summary>
    /// Rows are 94 apart, the default height of 84 and a gap of 10. The three samples cover a
    /// medal, a number on the player's own row, and no rank with an invitation in place of
    /// trophies.
    /// </summary>
    private static void DrawRows(SKCanvas canvas, float x, float y, float width)
    {
        Row(canvas, x, y, new(width), "1st-place-medal", "QueenOrla", "Mirabel", "Sky Harbour", "2 415");
        Row(canvas, x, y + 94, new(width, Mine: true), "24", "Dicewright", "Alexandra", "Bomb Circus", "1 284");
        Row(canvas, x, y + 188, new(width), "", "Fennick", "Jonas", "Online – arena 5", "");
    }

    /// <summary>
    /// Lays the row out from left to right; left is the running edge, moved on by rank and
    /// portrait. An empty rank takes no room, and empty trophies put a button at the right end.
    /// </summary>
    private static void Row(SKCanvas canvas, float x, float y, RowPiece row, string rank, string hero, string name, string below, string trophies)
    {
        canvas.DrawPiece(row, x, y);
        // Two units above the row's middle, close to the centre of the face, since the lip takes 5
        // at the foot.
        var (left, middle) = (x + 14, y + row.Height / 2 - 2);
        if (rank != "")
        {
            // The last character decides, because a medal's name may begin with a digit: "24" ends
            // in one and is written, "1st-place-medal" does not and is drawn as a picture.
            if (char.IsDigit(rank[^1])) canvas.DrawLineCentered(rank, left + 26, middle, TextStyles.Hint with { Weight = 700, Size = 32 });
            else canvas.DrawToy(rank, left + 26, middle, 54, new(.045f, Palette.Ink));
            left += 62;
        }
        // At height 84 the portrait is 61 high and stands 9 units from both the top and the foot
        // of the face.
        var face = row.Height - 23;
        canvas.DrawPiece(new PortraitPiece(face, row.Mine ? Palette.Own : Palette.Gold) { Hero = hero }, left, y + 9);
        left += row.Height - 2;

        // The last 160 units belong to the button or trophies. A row 448 wide leaves 130 for the
        // name with a rank and 192 without; with a rank, the row has to be wider than 318 to leave
        // any.
        var room = x + width(row) - left;
        canvas.DrawLine(name, left, y + 40, TextStyles.Heading with { Size = 27 }, maxWidth: room);
        canvas.DrawLine(below, left, y + 66, TextStyles.Hint with { Size = 20 }, maxWidth: room);
        if (trophies == "")
        {
            canvas.Button(Rects.At(x + row.Width - 146, y + 13, 130, 52), KitColor.Green, new("Invite") { Size = 25 });
            return;
        }
        canvas.DrawToy("trophy", x + row.Width - 126, middle, 44);
        canvas.DrawLine(trophies, x + row.Width - 98, y + 51, TextStyles.Heading with { Size = 30 });

        static float width(RowPiece row) => row.Width - 160;
    }

    /// <summary>
    /// Frames of 86 stand 100 apart, so 6 units stay free between their ink outlines of 4. The
    /// caller's shift of 4 brings the first outline level with the column's edge.
    /// </summary>
    private static void DrawPortraits(SKCanvas canvas, float x, float y)
    {
        PortraitPiece[] frames =
        [
            new(86, Palette.Own) { Hero = "Pimsy" },
            new(86, Palette.Enemy, new(0xFFFFC29B), new(0xFFC9506A)) { Hero = "SamuraiDorin" },
            new(86, Palette.Gold, new(0xFFF7B08C), new(0xFFB5447A)) { Hero = "LadyVostra" },
            new(86, KitColor.Violet.Top, new(0xFFFFE8B8), new(0xFFE8744A)) { Hero = "Korrinel" },
            new(86, new(0xFF8CF06A), new(0xFFD8F5C0), new(0xFF4FC07A)) { Hero = "Corvin" },
        ];
        for (var i = 0; i < frames.Length; i++) canvas.DrawPiece(frames[i], x + i * 100, y);
    }
}
