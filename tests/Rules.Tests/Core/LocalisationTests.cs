/// <summary>
/// Checks how texts are loaded, looked up and put into tags and card descriptions. The constructor
/// gives each test three English shop texts, which some tests replace or extend. Language files are
/// absorbed first, and Localizer then serves the texts of its current language.
/// LocalizeTagConverter and CardDescDisplayer build on such texts and resolve tags and terms inside
/// longer strings.
/// </summary>
public sealed class LocalisationTests
{
    public LocalisationTests() => Texts.Use("en", ("Shop", "Buy_1", "Buy"), ("Shop", "Sell", "Sell"), ("Shop", "Buy_0", "Buy all"));

    [Fact]
    public void MissingTextsAreEmptyAndOnlyLoggedOnDemand()
    {
        Assert.Equal("Buy", Localizer.GetLocalization("Shop", "Buy_1"));
        // A missing entry and a missing category both give an empty text without a log line; the
        // third argument of the lookup below turns logging on.
        Assert.Empty(ErrorLog.During("Lend", () =>
        {
            Assert.Equal("", Localizer.GetLocalization("Shop", "Lend"));
            Assert.Equal("", Localizer.GetLocalization("Bank", "Lend"));
        }));
        Assert.Single(ErrorLog.During("Lend", () => Localizer.GetLocalization("Shop", "Lend", true)));
    }

    /// <summary>
    /// Buy_1 stands before Buy_0 in the file, so sorting by key would fail here.
    /// </summary>
    [Fact]
    public void APrefixFindsTextsInTheFilesOrder() =>
        Assert.Equal(["Buy", "Buy all"], Localizer.GetLocalizationStartingWith("Shop", "Buy_"));

    [Fact]
    public async Task ALanguageChangeShowsAfterInitialising()
    {
        await LocalizationConverter.AbosrbOneLangAsync("Localization_zh", Texts.LanguageFile(("Shop", "Sell", "賣")));
        Localizer.LanguageName = "zh";
        // Setting the name is not enough: the old texts stay until Clear and Initialize have run.
        Assert.Equal("Sell", Localizer.GetLocalization("Shop", "Sell"));
        Localizer.Clear();
        Localizer.Initialize();
        Assert.Equal("賣", Localizer.GetLocalization("Shop", "Sell"));
    }

    [Fact]
    public void ALaterFileAddsToAndReplacesTextsAndABrokenOneIsNamedAndChangesNothing()
    {
        Texts.Merge("en", ("Shop", "Sell", "Sell now"), ("Bank", "Lend", "Lend"));
        Assert.Equal("Sell now", Localizer.GetLocalization("Shop", "Sell"));
        Assert.Equal("Buy", Localizer.GetLocalization("Shop", "Buy_1"));

        var whole = (MemoryStream)Texts.LanguageFile(("Shop", "Sell", "Broken"), ("Shop", "Buy_1", "Broken"));
        // A language file cut short by three bytes, a table of another kind, and six bytes that
        // hold no texts at all. The first may still yield readable entries before it breaks off,
        // and none of them may be kept.
        byte[][] broken = [whole.ToArray()[..^3], Tables.FileOf(new ManaExcelEntity { id = 1 }).ToArray(), [0x89, 0x50, 0x4E, 0x47, 0x0D, 0x0A]];
        foreach (var file in broken)
        {
            var fault = Assert.Throws<InvalidDataException>(() => LocalizationConverter.abosrbOneLang("en", new MemoryStream(file)));
            Assert.Contains("Localization_en.bytes", fault.Message);
        }
        // Initialised again, so that anything a broken file had left behind would show up as
        // "Broken".
        Localizer.Initialize();
        Assert.Equal("Sell now", Localizer.GetLocalization("Shop", "Sell"));
    }

    /// <summary>
    /// Text that is not a readable tag stays as it is, and so does XML with a DOCTYPE, whose entity
    /// is not expanded. A tag without the current language gives an empty text. In the Mail case
    /// "Ann Lee" fills {0} and the empty part after the last comma fills {1}, while {x} and {7}
    /// stay. The template's spaces become non-breaking, the argument's do not.
    /// </summary>
    [Theory]
    [InlineData("", "")]
    [InlineData("5 < 6 & more", "5 < 6 & more")]
    [InlineData("<XmlTag><zh>你好</zh><en>Hello</en></XmlTag>", "Hello")]
    [InlineData("<XmlTag><zh>你好</zh></XmlTag>", "")]
    [InlineData("<!DOCTYPE XmlTag [<!ENTITY e 'x'>]><XmlTag><en>&e;</en></XmlTag>", "<!DOCTYPE XmlTag [<!ENTITY e 'x'>]><XmlTag><en>&e;</en></XmlTag>")]
    [InlineData("To: <MorviaLocalizeTag>Mail,Greet,Ann Lee,</MorviaLocalizeTag>!", "To: Dear\u00A0Ann Lee,\u00A0{x}\u00A0{7}!")]
    [InlineData("<MorviaLocalizeTag>Mail</MorviaLocalizeTag>.", ".")]
    public void TextsForEveryLanguageShowTheCurrentOne(string text, string expected)
    {
        Texts.Use("en", ("Mail", "Greet", "Dear {0}, {x}{1} {7}"));
        Assert.Equal(expected, LocalizeTagConverter.ConvertTagStringToLocalizeString(text));
    }

    [Fact]
    public void AMadeTagReadsBack()
    {
        Texts.Use("en", ("Mail", "Greet", "{0}/{1}/{2}"));
        // The null must keep its place as an empty argument, or "c" would move into {1}.
        var tag = LocalizeTagConverter.CreateTagFromCategoryAndID("Mail", "Greet", ["a", null, "c"]);
        Assert.Equal("a//c", LocalizeTagConverter.ConvertTagStringToLocalizeString(tag));
    }

    [Fact]
    public void TermsAreExplainedDownToTheLastAndCirclesEnd()
    {
        var terms = new Dictionary<string, string>
        {
            ["{Burn}"] = "burns for {Damage}", ["{Damage}"] = "life lost", ["{A}"] = "a{B}", ["{B}"] = "b{A}",
        };
        // The text put in for {Burn} contains {Damage}, which is resolved in turn; {Other} has no
        // entry and stays.
        Assert.Equal("It burns for life lost {Other}", CardDescDisplayer.DecoderRecursively("It {Burn} {Other}", terms));
        // {A} becomes a{B}, then ab{A}, and stops there because {A} is already being explained.
        // Without that stop the recursion would not end.
        Assert.Equal("ab{A}", CardDescDisplayer.DecoderRecursively("{A}", terms));
        Assert.Equal("{Burn}", CardDescDisplayer.DecoderRecursively("{Burn}", null));
    }
}
