/*
 * Checks the helpers that turn dates, number lists, objects and enum values into text or back. The
 * tests are independent of each other and mostly compare whole strings, so a changed space,
 * bracket or order fails them.
 */
namespace ZarnGame;

public class TextHelperTests
{
    public TextHelperTests() => ShippedContent.Load();

    /// <summary>
    /// The reference decides how much is left out: the same day leaves only the time, the same year
    /// drops the year, and another year keeps everything.
    /// </summary>
    [Theory]
    [InlineData("2021-03-02", "15:04")]
    [InlineData("2021-07-02", "03/02(Tue) 15:04")]
    [InlineData("2020-03-02", "2021/03/02(Tue) 15:04")]
    public void DatesLeaveOutWhatIsKnown(string reference, string expected) =>
        Assert.Equal(expected, new DateTime(2021, 3, 2, 15, 4, 0).GetTrimmedFormatedTime(DateTime.Parse(reference)));

    [Fact]
    public void ChineseDatesHaveWideBrackets()
    {
        // The language is set on a context entered for this test, so the other date tests keep
        // theirs.
        OwnContext.Enter().Language = "zh";
        DateTime date = new(2021, 3, 2, 15, 4, 0);
        Assert.Equal(("03/02（週二）15:04", "03/02（週二）"), (date.GetFormatedTime(), date.GetFormatedTime(DateTimeExtension.DAY_FORMAT)));
    }

    /// <summary>
    /// Quotes and dots only separate numbers, and empty pieces are dropped, so null or a lone dot
    /// gives an empty list.
    /// </summary>
    [Theory]
    [InlineData("'7'", "7")]
    [InlineData(".3.15.", "3 15")]
    [InlineData(".", "")]
    [InlineData(null, "")]
    public void NumbersComeBackFromTexts(string? text, string expected)
    {
        var numbers = MorViaFunctions.ParseStringToIntList(text);
        Assert.Equal(expected, string.Join(' ', numbers));
        // Writing the list and parsing it again must return the same numbers, also for an empty
        // list.
        Assert.Equal(numbers, MorViaFunctions.ParseStringToIntList(MorViaFunctions.ParseIntListToString(numbers)));
    }

    [Fact]
    public void ObjectsBecomeNamesAndValues()
    {
        var value = new Outer { number = 3, inner = new Inner { text = "a" }, list = [new Inner { text = "b" }], map = new() { ["k"] = new Inner() } };
        // Names are paths: a dot for a field, brackets for an index or key. A null text still
        // yields its pair. The expected order is that in which Outer declares its fields.
        Assert.Equal([("number", "3"), ("inner.text", "a"), ("list[0].text", "b"), ("map[k].text", "")], MorViaFunctions.ObjectToParamArray(value));
        Assert.Equal(["a", "c"], MorViaFunctions.StringToStringList("a::\r\n:c"));
    }

    [Fact]
    public void RaritiesTellTheirDecksAndNames()
    {
        Assert.Equal(
            [EDeckType.Normal, EDeckType.Night, EDeckType.Unknown],
            new[] { CardRarityType.legendary, CardRarityType.character_night, CardRarityType.secret }.Select(rarity => rarity.GetCardDeckType()));
        Assert.Equal("None", CardRarityType.None.GetDisplayString());
        Assert.True(EGameMode.MultiPlayer_FFA_AI.IsSingleBattle());
        Assert.False(EGameMode.MultiPlayer_FFA_Connect.IsSingleBattle());
    }

    private class Inner
    {
        public string? text;
    }

    private class Outer
    {
        public int number;
        public Inner? inner;
        public List<Inner>? list;
        public Dictionary<string, Inner>? map;
    }
}
