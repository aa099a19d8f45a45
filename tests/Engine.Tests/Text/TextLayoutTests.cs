/*
 * Checks how TextLayout breaks, measures, fits, aligns and paints a text, and how it finds
 * letters, carets and links by place. Nearly every test calls TextLayout.Get with the Body style
 * and often a TextBox, then reads the lines, letters or sizes of the result; PaintedBox goes
 * further and looks at real pixels. The fonts come from the static FontLibrary.Current, so the
 * widths expected here hold for the game's own fonts. Some tests put another library there to see
 * what happens when fonts are missing.
 */
using Engine;
using SkiaSharp;

public class TextLayoutTests
{
    /// <summary>
    /// The line height is a multiple of the size, so a line is 26 * 36 / 26 = 36 high. The heights
    /// 36 and 72 expected below rest on that.
    /// </summary>
    private static readonly TextStyle Body = new() { Size = 26, LineHeight = 36 / 26f };

    /// <summary>
    /// xUnit makes a new instance for each test, so each starts with a fresh library, none of whose
    /// fonts a former test has opened or replaced.
    /// </summary>
    public TextLayoutTests() => FontLibrary.Current = TestFonts.Load();

    /// <summary>
    /// A bar in the expected text marks a break. A line feed at the end opens one more, empty line:
    /// "a\n\nb\n" has four. A no-break space holds its neighbours together, and a word wider than
    /// the box is divided wherever the width runs out.
    /// </summary>
    [Theory]
    [InlineData("one two three", 80, "one|two|three")]
    [InlineData("one two ", 300, "one two ")]
    [InlineData("a\n\nb\n", 300, "a||b|")]
    [InlineData("unbreakablyLongWord", 120, "unbreaka|blyLongW|ord")]
    [InlineData("a\u00A0b\u00A0c d", 60, "a\u00A0b\u00A0c|d")]
    // A full stop, comma or closing bracket never begins a line, an opening one never ends it.
    [InlineData("大家來玩。你好", 98, "大家來|玩。你好")]
    [InlineData("開始（對戰", 74, "開始|（對戰")]
    [InlineData("獲得1280枚金幣", 92, "獲得|1280枚|金幣")]
    [InlineData("按下綠色勾勾，叮", 134, "按下綠色|勾勾，叮")]
    [InlineData("接著就用骰子吧", 134, "接著就用|骰子吧")]
    // Words stay whole, and so do numbers and what they count.
    [InlineData("炸到的人受到傷害", 170, "炸到的人|受到傷害")]
    [InlineData("蓋好每一座塔", 98, "蓋好|每一座塔")]
    [InlineData("通過第 3 關吧", 130, "通過|第 3 關吧")]
    [InlineData("reach level 3 today", 150, "reach level 3|today")]
    // A last line takes what it needs to be more than half a word.
    [InlineData("每天可以領取鑽石。", 190, "每天可以領取|鑽石。")]
    [InlineData("踩到香蕉皮少於 4 次 (完成)", 270, "踩到香蕉皮少於 4 次|(完成)")]
    [InlineData("每天可以領取鑽石。\n好", 190, "每天可以領取|鑽石。|好")]
    public void BreaksLinesWhereTheScriptAllows(string text, float width, string expected)
    {
        var layout = TextLayout.Get(text, Body, new TextBox { Width = width });

        var lines = new List<string>();
        foreach (var line in layout.Lines) lines.Add(text[line.Start..line.End].TrimEnd('\n'));
        // A blank at which a line was broken still belongs to that line and is cut off for the
        // comparison. Only the case that expects a blank at its end keeps it.
        if (!expected.EndsWith(' ')) lines = [.. lines.Select(line => line.TrimEnd(' '))];
        Assert.Equal(expected, string.Join('|', lines));
    }

    /// <summary>
    /// A tag disappears only if it is known, has a valid value and is closed. An unknown colour, a
    /// negative size, a missing partner or an unknown tag such as i leaves it in the text as it was
    /// written.
    /// </summary>
    [Theory]
    [InlineData("<color=red>a</color>", "a")]
    [InlineData("<color='#31FFF9'>a<b>b</b></color> <size=20>c</size>", "ab c")]
    [InlineData("<link=\"term\">a</link>", "a")]
    [InlineData("<color=blud>a</color>", "<color=blud>a</color>")]
    [InlineData("<b>a", "<b>a")]
    [InlineData("a</b> <i>b</i> 1 < 2 <", "a</b> <i>b</i> 1 < 2 <")]
    [InlineData("<b><size=9>a</b>", "<size=9>a")]
    [InlineData("<size=-1>a</size>", "<size=-1>a</size>")]
    public void ObeysWholeTagsAndShowsBrokenOnes(string text, string shown)
    {
        Assert.Equal(shown, TextLayout.Get(text, Body).Text);
        Assert.Equal(text, TextLayout.Get(text, Body, new TextBox { Tags = false }).Text);
    }

    [Fact]
    public void PreferredSizeCountsBlanksAtBothEndsAndLines()
    {
        var word = TextLayout.Get("word", Body);
        var padded = TextLayout.Get("  word  ", Body);
        var blank = TextLayout.Get(" ", Body).PreferredWidth;

        // Two blanks in front and two behind make the four.
        Assert.Equal(word.PreferredWidth + (4 * blank), padded.PreferredWidth, 0.1f);
        Assert.Equal(36, word.PreferredHeight, 0.01f);
        Assert.Equal(72, TextLayout.Get("a\nb", Body).PreferredHeight, 0.01f);
        // Even an empty text is one line high.
        Assert.Equal(36, TextLayout.Get("", Body).PreferredHeight, 0.01f);
    }

    [Fact]
    public void ATextLaidOutAtItsPreferredWidthKeepsItsLines()
    {
        foreach (var text in new[] { "The quick brown fox jumps", "AVATAR Toy, ’tis 100 %", "開始對戰 128" })
        {
            var free = TextLayout.Get(text, Body with { LetterSpacing = 0.03f });
            // The box is exactly as wide as the text was measured, so breaking has to add up the
            // same widths as measuring, letter spacing included; a small difference would push the
            // last word onto a second line.
            Assert.Equal(1, TextLayout.Get(text, Body with { LetterSpacing = 0.03f }, new TextBox { Width = free.PreferredWidth }).Lines.Length);
        }
    }

    [Fact]
    public void BestFitTakesTheLargestSizeThatFitsAndStopsAtTheSmallest()
    {
        // One line of 36 fits into the height of 40 at full size, so for these texts without
        // wrapping the width alone decides.
        var box = new TextBox { Width = 200, Height = 40, Wrap = false, SmallestSize = 12 };

        var fitted = TextLayout.Get("Rather a long label", Body, box);
        Assert.InRange(fitted.Size, 13, 25);
        Assert.True(fitted.PreferredWidth <= 200);
        // Proves that the size found was the largest: one more is too wide. SmallestSize = 0 turns
        // the fitting off, otherwise this text would shrink as well.
        var larger = TextLayout.Get("Rather a long label", Body with { Size = fitted.Size + 1 }, box with { SmallestSize = 0 });
        Assert.True(larger.PreferredWidth > 200);

        // Fitting does not enlarge a text that has room to spare.
        Assert.Equal(26, TextLayout.Get("Short", Body, box).Size);
        Assert.Equal(12, TextLayout.Get(new string('m', 100), Body, box).Size);
        // A word is not divided as long as a smaller size keeps it whole.
        Assert.Equal(1, TextLayout.Get("Wordwordwordword", Body, box with { Wrap = true }).Lines.Length);
    }

    [Fact]
    public void AWideTextNarrowsItsLettersBeforeItShrinks()
    {
        const string Name = "Rather a long label";
        var free = TextLayout.Get(Name, Body).PreferredWidth;
        // Letters may narrow to 0.8 of their width. The box asks for 0.9, so narrowing is enough
        // and the size stays 26.
        var box = new TextBox { Width = free * 0.9f, Height = 40, Wrap = false, SmallestSize = 12, Narrowest = 0.8f };

        var narrow = TextLayout.Get(Name, Body, box);
        Assert.Equal(26, narrow.Size);
        Assert.Equal(box.Width, narrow.PreferredWidth, 0.1f);
        Assert.True(narrow.DrawnArea.Width < TextLayout.Get(Name, Body).DrawnArea.Width);

        // At 0.6 narrowing goes to its limit and the size has to do the rest: 0.6 / 0.8 = 0.75,
        // and 26 * 0.75 = 19.5.
        var small = TextLayout.Get(Name, Body, box with { Width = free * 0.6f });
        Assert.InRange(small.Size, 18, 20);
        Assert.Equal(free, TextLayout.Get(Name, Body, box with { Width = free + 1 }).PreferredWidth, 0.1f);
    }

    [Fact]
    public void CuttingKeepsWholeLinesAndCountsWhatIsSeen()
    {
        var text = "one two three four five six seven";
        // 72 is room for two lines of 36.
        var cut = TextLayout.Get(text, Body, new TextBox { Width = 120, Height = 72, Cut = true });

        Assert.True(cut.IsCut);
        Assert.Equal(2, cut.Lines.Length);
        Assert.Equal(cut.Lines[1].End, cut.VisibleCharacters);
        // Without Cut the same box hides nothing, so all characters count as visible.
        Assert.Equal(text.Length, TextLayout.Get(text, Body, new TextBox { Width = 120, Height = 72 }).VisibleCharacters);
        // One line stays even where the box is lower than a line.
        Assert.Equal(1, TextLayout.Get(text, Body, new TextBox { Width = 120, Height = 9, Cut = true }).Lines.Length);
    }

    [Fact]
    public void AlignmentPlacesTheLettersInTheirBox()
    {
        // The number of an alignment holds both directions: the remainder by 3 is left, middle or
        // right, the quotient is top, middle or bottom. So 5 is right (5 % 3 = 2) and in the
        // middle row (5 / 3 = 1).
        foreach (var alignment in Enum.GetValues<Alignment>())
        {
            var layout = TextLayout.Get("HH", Body, new TextBox { Width = 300, Height = 100, Alignment = alignment });
            var box = PaintedBox(layout, 300, 100);

            var expectedX = ((int)alignment % 3) switch { 0 => 0, 1 => 150, _ => 300 };
            var x = ((int)alignment % 3) switch { 0 => box.Left, 1 => box.MidX, _ => box.Right };
            // The tolerance leaves room for the blank margin that a letter has at its sides.
            Assert.Equal(expectedX, x, 3f);
            if ((int)alignment / 3 == 1) Assert.Equal(50, box.MidY, 1.5f);
            else Assert.True((int)alignment / 3 == 0 ? box.Bottom < 50 : box.Top > 50);
        }
    }

    [Fact]
    public void MarksAndLinksFindTheirLetters()
    {
        // Without its tags the text is "see the word here", so the link covers the characters 4 to
        // 11. The narrow box breaks the text, so the search by place has to tell lines apart too.
        var layout = TextLayout.Get("see <link=term>the word</link> here", Body, new TextBox { Width = 110 });

        for (var i = 0; i < layout.Text.Length; i++)
        {
            var box = layout.BoxOf(i);
            Assert.Equal(i, layout.CaretFrom(box.Left + 0.1f, box.MidY));
            Assert.Equal(i is >= 4 and < 12 ? "term" : null, layout.LinkAt(box.MidX, box.MidY));
        }
        Assert.Equal("the word", layout.TextOfLink("term"));
        var end = layout.CaretAt(layout.Text.Length);
        // The place after the last character has no letter of its own, so its caret stands at the
        // right edge of the letter before.
        Assert.Equal(layout.BoxOf(layout.Text.Length - 1).Right, end.Left, 0.01f);
    }

    [Theory]
    [InlineData("שלום", "םולש")]
    [InlineData("שלום לך, Anna 12!", "!Anna 12 ,ךל םולש")]
    [InlineData("שלום 1,280", "1,280 םולש")]
    [InlineData("שלום invites you (now)", "םולש invites you (now)")]
    [InlineData("for דן לוי: 5 cards", "for 5 :יול ןד cards")]
    public void HebrewIsReadFromRightToLeft(string text, string fromLeftToRight)
    {
        var layout = TextLayout.Get(text, Body);

        // Sorting the letters by their X gives the order seen on the screen, while Start still
        // points into the text as it was typed. Numbers keep their order within Hebrew: 1,280 is
        // not turned round.
        Assert.Equal(fromLeftToRight, string.Concat(layout.Letters.ToArray().OrderBy(static letter => letter.X).Select(letter => text[letter.Start])));
        foreach (var letter in layout.Letters)
        {
            // A click beside the edge where a reader enters a letter puts the caret there.
            var at = letter.At(0.1f);
            Assert.Equal(letter.Start, layout.CaretFrom(at, 1));
            // At(1) is the edge where the reader leaves the letter, which is the left one in
            // Hebrew. The caret behind a letter has to stand there, whichever way it is read.
            Assert.Equal(letter.At(1), layout.CaretAt(letter.Start + letter.Length).Left, 0.01f);
        }
    }

    [Fact]
    public void WrappedHebrewKeepsItsWordsInOrderFromLineToLine()
    {
        // Characters 0 to 2 are the first word, 4 to 8 the second, and the third begins at 10 on
        // the next line.
        var layout = TextLayout.Get("אחת שתיים שלוש", Body, new TextBox { Width = 140 });

        Assert.Equal(2, layout.Lines.Length);
        Assert.True(layout.BoxOf(0).Left > layout.BoxOf(4).Left);
        Assert.Equal(1, layout.Letters[^1].Line);
        // Character 8 ends the second word and is the leftmost of its line. The line begins right
        // there, so the blank at the break takes no room.
        Assert.Equal(layout.Lines[0].X, layout.BoxOf(8).Left, 0.01f);
    }

    [Fact]
    public void ChineseHasItsOwnEllipsisAndNoBlanksBetweenSentences()
    {
        // After a Chinese letter the two signs of the ellipsis are as wide as two such letters;
        // after a Latin one they are clearly narrower.
        Assert.Equal(WidthOf("國國國"), WidthOf("國……"), 0.01f);
        Assert.True(WidthOf("a……") < WidthOf("a國國") * 0.9f);
        // The blank after a Chinese full stop adds no width.
        Assert.Equal(WidthOf("好。好"), WidthOf("好。 好"), 0.01f);

        static float WidthOf(string text) => TextLayout.Get(text, Body).PreferredWidth;
    }

    [Fact]
    public void TheLargeChineseFontIsOpenedOnlyForATextThatNeedsIt()
    {
        // The order matters: the text without Chinese has to be measured first, while the font is
        // still closed.
        _ = TextLayout.Get("Latin – “text” ñ š €", Body).PreferredWidth;
        Assert.False(FontLibrary.Current.IsOpen("Noto Sans TC"));

        _ = TextLayout.Get("卡", Body).PreferredWidth;
        Assert.True(FontLibrary.Current.IsOpen("Noto Sans TC"));
    }

    [Fact]
    public void WhatTheGamesFontsLackComesFromTheDevices()
    {
        // The folder of the Chinese font plays the part of the device's fonts further down.
        var folder = Path.GetDirectoryName(TestFonts.Load().Files.First(static file => file.Contains("NotoSansTC")))!;
        var latin = TestFonts.Load().Files.First(static file => file.Contains("Fredoka"));
        FontLibrary.Current = new FontLibrary().AddFont("Latin", 500, latin);
        Assert.Equal('國', TextLayout.Get("a國", Body).FindMissingGlyph()?.Value);

        FontLibrary.Current = new FontLibrary { DeviceFonts = new DeviceFonts(folder) }.AddFont("Latin", 500, latin);
        Assert.Null(TextLayout.Get("a國", Body).FindMissingGlyph());
        // U+E000 lies in the private use area of Unicode and none of these fonts has a sign for
        // it, so it is still reported.
        Assert.Equal(0xE000, TextLayout.Get("a\uE000", Body).FindMissingGlyph()?.Value);
    }

    [Fact]
    public void AllLettersOfAScriptComeFromTheFontThatHasThem()
    {
        var chinese = TestFonts.Load().Files.First(static file => file.Contains("NotoSansTC"));
        var latin = TestFonts.Load().Files.First(static file => file.Contains("Fredoka"));
        // The range holds 國 (U+570B) but not 話 (U+8A71). Alone, 國 therefore comes from the listed
        // font at half scale, 13 wide, and 話 from the device's at 0.92, which is 23.92 wide.
        FontLibrary.Current = new FontLibrary { DeviceFonts = new DeviceFonts(Path.GetDirectoryName(chinese)!) }
            .AddFont("Latin", 500, latin).AddFont("Chinese", 700, chinese, "U+4E00-5FFF").AddFallback("Chinese", scale: 0.5f);

        // Chinese letters are as wide as high, so their widths tell the scale of their font.
        Assert.Equal(WidthOf("國", 0) * 2, WidthOf("話", 0) / 0.92f, 0.01f);
        // As 話 is missing from the listed font, every Chinese letter of this text comes from the
        // device's, even across brackets and a bold tag. Letter 3 is the second 國, since tags are
        // not counted.
        Assert.Equal(WidthOf("話", 0), WidthOf("國 (<b>國</b>話)", 0), 0.01f);
        Assert.Equal(WidthOf("話", 0), WidthOf("國 (<b>國</b>話)", 3), 0.01f);
        // The Latin letter keeps its own font beside a Chinese one.
        Assert.Equal(WidthOf("a", 0), WidthOf("a話", 0), 0.01f);

        static float WidthOf(string text, int letter) => TextLayout.Get(text, Body).Letters[letter].Width;
    }

    [Fact]
    public void WithoutAFontATextHasLinesButNoSigns()
    {
        var errors = new List<string>();
        void Hear(LogLevel level, string text) => errors.Add(text);
        Log.Written += Hear;
        FontLibrary.Current = new FontLibrary().AddFont("Missing", 500, "nowhere/missing.ttf");
        var layout = TextLayout.Get("text", Body);
        // The event is static, so the listener is taken off before the checks, where a failure
        // would leave it behind.
        Log.Written -= Hear;

        Assert.Equal(1, layout.Lines.Length);
        Assert.Contains(errors, error => error.Contains("nowhere/missing.ttf"));
        Assert.True(PaintedBox(layout, 50, 50).IsEmpty);
    }

    [Fact]
    public void AStillTextIsLaidOutOnceAndDrawnWithoutGarbage()
    {
        using var surface = SKSurface.Create(new SKImageInfo(300, 60));
        var style = Body with { Outline = 0.1f, Shadow = 0.06f, BottomColor = SKColors.Gold };
        var box = new TextBox { Width = 290 };
        // The first layout and the first drawings may allocate, so they are done before anything
        // is counted.
        var first = TextLayout.Get("Still <color=red>text</color>", style, box);
        first.Draw(surface.Canvas, 0, 0);
        first.Draw(surface.Canvas, 0, 0, 0.5f);

        // Garbage of the drawing would show in every round; a shared cache that grows shows only in one.
        Assert.Equal(0, Enumerable.Range(0, 3).Min(_ => Garbage()));

        long Garbage()
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            // Asks for the layout anew in each round, so finding a text that is already laid out
            // must not allocate either. The last argument runs from 0 to 0.95, so a changing value
            // must cost nothing as well.
            for (var i = 0; i < 20; i++) TextLayout.Get("Still <color=red>text</color>", style, box).Draw(surface.Canvas, 0, 0, i / 20f);
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
    }

    /// <summary>
    /// Draws onto an empty bitmap and returns the smallest box around all pixels that are at least
    /// half opaque, so the faint edges of letters do not count. Right and bottom lie one past the
    /// last pixel: a lone pixel at 3, 4 gives 3, 4, 4, 5. Nothing painted gives an empty box.
    /// </summary>
    private static SKRect PaintedBox(TextLayout layout, int width, int height)
    {
        using var bitmap = new SKBitmap(width, height);
        using var canvas = new SKCanvas(bitmap);
        layout.Draw(canvas, 0, 0);
        var box = SKRect.Empty;
        for (var y = 0; y < height; y++)
        {
            for (var x = 0; x < width; x++)
            {
                if (bitmap.GetPixel(x, y).Alpha < 128) continue;
                var pixel = new SKRect(x, y, x + 1, y + 1);
                // The first pixel replaces the empty box, because a union with that would stretch
                // the result to the corner 0, 0.
                box = box.IsEmpty ? pixel : SKRect.Union(box, pixel);
            }
        }
        return box;
    }
}
