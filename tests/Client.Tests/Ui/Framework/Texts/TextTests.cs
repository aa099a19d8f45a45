/*
 * Checks the text components: line breaking for Chinese, shortening with dots, bending round a
 * circle, copying on a long press, finding links and styling by class. Most tests create a
 * component of a known size with Make, change its content or width, let a frame pass if the layout
 * needs one, and read the result back from Content or the layout. Expected positions and breaks
 * depend on those sizes and on the font in use, so changing either shifts them.
 */
using System.Numerics;
using Engine;

namespace ZarnGame;

public sealed class TextTests : InterfaceFixture
{
    /// <summary>
    /// The no-break space. ChineseText puts it in place of ordinary spaces and marks its own line
    /// breaks with "\n", so expected texts are written with it.
    /// </summary>
    private const char Blank = '\u00A0';

    [Theory]
    [InlineData("  擲出 骰子  ", 900)]
    [InlineData("在2026年的冬天，玩家可以建造奇觀，擲出骰子。", 110)]
    [InlineData("他們說：“好！”，然後就走了。。。。。。", 80)]
    [InlineData("，，，，1234567890123，，，，", 34)]
    [InlineData("Words and 12,345.6% of all (numbers), too.", 200)]
    public void AChineseTextComesToRestInAnyRoom(string words, float width)
    {
        var text = Make<ChineseText>(width);
        text.Content = words;
        Host.Step(2);
        // Whatever breaks were put in, taking them out must give back the trimmed words with
        // nothing lost or doubled.
        Assert.Equal(words.Trim().Replace(' ', Blank), text.Content.Replace("\n", ""));
        // Widths of 34 and 80 are too narrow to demand this. From 110 up, no line but the first
        // may begin with a comma or full stop, Chinese or Latin.
        if (width > 100) Assert.DoesNotContain(text.Layout.Lines.ToArray(), line => line.Start > 0 && "，。,.".Contains(text.Content[line.Start]));
    }

    [Fact]
    public void ADividedWordMovesToTheNextLineWholeAndBackWhenThereIsRoom()
    {
        var text = Make<ChineseText>(130);
        text.Content = "Roll the dice";
        Host.Step();
        // The break comes after the blank, so the blank stays at the end of the upper line and
        // "dice" moves down undivided.
        Assert.Equal($"Roll{Blank}the{Blank}\ndice", text.Content);
        // Only the width changes here; the component must notice it in the next frame and drop its
        // own break without being given the text again.
        text.Rect.Width = 400;
        Host.Step();
        Assert.Equal($"Roll{Blank}the{Blank}dice", text.Content);
    }

    [Fact]
    public void WhatDoesNotFitEndsWithDots()
    {
        var text = Make<Text>(200);
        text.Rect.Height = 40;
        var short_ = text.Object.AddComponent<TruncateTextToEllipsis>();
        // A text that fits is returned as it was, with its ordinary space; the shortened one below
        // has no-break spaces.
        Assert.Equal("Rolling dice", short_.Truncate("Rolling dice"));
        var cut = short_.Truncate("The Honourable Society of Rolling Dice");
        Assert.StartsWith($"The{Blank}Honour", cut);
        Assert.EndsWith("...", cut);
        // Too narrow for even one letter, so the dots alone remain.
        text.Rect.Width = 5;
        Assert.Equal("...", short_.Truncate("The Honourable Society"));
    }

    [Fact]
    public void ABentTextStandsUprightAtTheLowestPointAndTurnsWithTheCircle()
    {
        var text = Make<CurveTextVer2>(500);
        Assert.Equal(0, text.OnCircle(0).Angle);
        Assert.True(text.OnCircle(0).Place.Length() < 0.01f);
        // A quarter of maxWidth is a quarter of the way round: the letter is turned by 90 degrees
        // and lies as far sideways as upwards from the lowest point. That distance equals the
        // diameter field, which thus acts as the circle's radius.
        var (place, angle) = text.OnCircle(text.maxWidth / 4);
        Assert.Equal(MathF.PI / 2, angle, 4);
        Assert.True(Vector2.Distance(new Vector2(text.diameter), place) < 0.01f);

        text.maxWidth = 900;
        text.Content = "dice";
        // Repeats the short word until the width comes near the 900 of the full round. A text of
        // 100 wide letters is not repeated and only grows by one character.
        text.FillTheCircle();
        Assert.InRange(text.PreferredWidth, 850, 950);
        text.Content = new string('w', 100);
        text.FillTheCircle();
        Assert.Equal(101, text.Content.Length);
    }

    [Fact]
    public void OnlyALongPressCopies()
    {
        var text = Make<Text>(300);
        text.Content = "#A1B2C3";
        text.Object.AddComponent(new LongPressedCopyText { copyText = text });
        // Two holds of half a second do not add up to a long one; each press is timed afresh.
        Host.Hold(HeadlessHost.MiddleOf(text.Object), 0.5);
        Host.Hold(HeadlessHost.MiddleOf(text.Object), 0.5);
        Assert.Equal("", Host.World.Device.Clipboard);
        Host.Hold(HeadlessHost.MiddleOf(text.Object), 1);
        Assert.Equal("#A1B2C3", Host.World.Device.Clipboard);
        Host.FindText("Copied");
    }

    [Fact]
    public void ALinkIsFoundUnderThePointer()
    {
        var text = Make<Text>(300);
        text.Content = "<link=war>Land war</link>" + new string(' ', 40) + ".";
        var links = text.Object.AddComponent<ClickableText>();
        // The text is 300 by 120, so this point lies 10 from the left edge and 15 from the upper
        // one, on the first words. Moving 270 to the right leaves the link but stays within the
        // text's rectangle.
        var corner = HeadlessHost.MiddleOf(text.Object) + new Vector2(-140, 45);
        Host.MoveTo(corner);
        Assert.True(links.TryGetGetLinkInfo(out var link));
        Assert.Equal(("war", "Land war"), (link.Id, link.Text));
        Host.MoveTo(corner + new Vector2(270, 0));
        Assert.False(links.TryGetGetLinkInfo(out _));
    }

    [Fact]
    public void TextsOfAClassLookAsTheirLanguageWants()
    {
        // The class "note" is given twice for the same language, and the later entry with size 50
        // must win over the one with 20. "foreign" has an entry for zh only, so looking it up
        // under the current language gives null.
        StaticDataGetter.Templates.AddText("Looks", """
            <AutoChangeFontTextComponentManager currentCssSetting="Asset">
              <LanguageSettingAsset name="Asset">
                <TextClassSetting id="fontSettingList" classID="note"><LanguageTextSetting id="fontSettingList" languageName="en" fontSize="20"/></TextClassSetting>
                <TextClassSetting id="fontSettingList" classID="note"><LanguageTextSetting id="fontSettingList" languageName="en" fontSize="50" EnableOutlineAndShadow="true" OutlineWidth="3"/></TextClassSetting>
                <TextClassSetting id="fontSettingList" classID="plain"><LanguageTextSetting id="fontSettingList" languageName="en"/></TextClassSetting>
                <TextClassSetting id="fontSettingList" classID="foreign"><LanguageTextSetting id="fontSettingList" languageName="zh" fontSize="50"/></TextClassSetting>
              </LanguageSettingAsset>
            </AutoChangeFontTextComponentManager>
            """);
        StaticDataGetter.Templates.Instantiate("Looks");
        var text = Make<Text>(300);
        var component = (AutoChangeFontTextComponent)text.Object.AddComponent(new AutoChangeFontTextComponent { className = "note" });
        Host.Step();
        Assert.Equal(50, text.FontSize);
        Assert.False(text.GetComponent<TestUIOutline>()!.EnableShadow);

        var looks = AutoChangeFontTextComponentManager.Instance!;
        Assert.Null(looks.ReturnNowLangFontSettingByID("foreign"));
        // "plain" asks for no outline, so applying it must also take away the outline component
        // and the material left by "note".
        component.ApplyLanguageTextSettingToText(looks.ReturnNowLangFontSettingByID("plain")!);
        Assert.Null(text.GetComponent<TestUIOutline>());
        Assert.Null(text.Material);
    }

    /// <summary>
    /// The height is always 120; a test that needs less sets it afterwards.
    /// </summary>
    private T Make<T>(float width) where T : Text, new()
    {
        var text = new SceneObject(typeof(T).Name, Manager.Transform, rect: true).AddComponent<T>();
        text.Rect.Size = new Vector2(width, 120);
        return text;
    }
}
