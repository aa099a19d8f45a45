/// <summary>
/// Checks the card and wonder texts in two ways. One test walks the loaded level and wonder tables
/// in two languages and looks for leftover markup, while the other puts in its own English texts
/// and compares exact results. xUnit builds a new instance for every case, so OwnContext.Enter runs
/// before either of them touches the language or the texts.
/// </summary>
public sealed class DescriptionTests
{
    public DescriptionTests() => OwnContext.Enter();

    [Theory]
    [InlineData("en")]
    [InlineData("zh")]
    public void EveryShippedTextIsFilledAtEveryLevel(string language)
    {
        GameExcelManagerLoader.initialLocalization(language);

        foreach (var level in CardLevelExcelManager.Instance.GetList())
        {
            var card = BaseCardExcelManager.Instance.GetDataByID(level.cardID)!;
            foreach (var complicated in (bool[])[true, false])
            {
                var text = card.GetDesc(false, complicated, level.cardLevel, null, 1, 1, keepLinks: false);
                // A brace would be an unfilled placeholder, and an angle bracket a link tag that
                // survived keepLinks: false.
                Assert.False(text.Contains('{') || text.Contains('<'), $"card {level.cardID}, level {level.cardLevel}: {text}");
            }
        }
        foreach (var wonder in WonderExcelManager.Instance.GetList())
        {
            Assert.DoesNotContain("{", wonder.GetDescWithLevel(2, 3));
            Assert.DoesNotContain("{", wonder.GetInfoDescWithPower(3));
        }
    }

    [Fact]
    public void PlaceholdersAndLinksAreFilled()
    {
        const int Missile = 2;
        Texts.Use("en",
            ("CardNameCategory", "1", "Bomb"),
            ("CardDescCategory", "2", "{p1} within {dis}, area {area}, like a {card_1}. <link=\"ice\">Cold</link>"),
            ("CardDescShortCategory", "2", "{p1}!"));
        var card = BaseCardExcelManager.Instance.GetDataByID(Missile)!;
        var damage = CardLevelExcelManager.Instance.GetDataBy_CardID_Level(Missile, 3)!.param1;

        Assert.Equal(
            $"{damage} within {card.distance}, area {card.areaDistance}, like a Bomb. Cold",
            card.GetDesc(false, true, 3, null, 1, 1, keepLinks: false));
        Assert.EndsWith("<link=\"ice\">Cold</link>", card.GetDesc(false, true, 3, null, 1, 1, keepLinks: true));
        // With complicated off the short text is used. The factor 1.5 scales the damage and the
        // cast drops the fraction, so a damage of 15 would read 22.
        Assert.Equal($"{(int)(damage * 1.5f)}!", card.GetDesc(true, false, 3, null, 1.5f, 1, keepLinks: true));
    }
}
