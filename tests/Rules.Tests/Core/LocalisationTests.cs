[Collection("Localisation")]
public sealed class LocalisationTests : IDisposable
{
    public LocalisationTests() => Texts.Use("en", ("Shop", "Buy_1", "Buy"), ("Shop", "Sell", "Sell"), ("Shop", "Buy_0", "Buy all"));

    public void Dispose() => Texts.Clear();

    [Fact]
    public void Missing_texts_are_empty_and_only_logged_on_demand()
    {
        var errors = new List<string>();
        var old = MorviaLogger.m_errorLogger;
        MorviaLogger.m_errorLogger = errors.Add;
        try
        {
            Assert.Equal("Buy", Localizer.GetLocalization("Shop", "Buy_1"));
            Assert.Equal("", Localizer.GetLocalization("Shop", "Lend"));
            Assert.Equal("", Localizer.GetLocalization("Bank", "Lend"));
            Assert.Empty(errors);
            Localizer.GetLocalization("Shop", "Lend", true);
            Assert.Single(errors);
        }
        finally { MorviaLogger.m_errorLogger = old; }
    }

    [Fact]
    public void A_prefix_finds_texts_in_the_files_order() =>
        Assert.Equal(["Buy", "Buy all"], Localizer.GetLocalizationStartingWith("Shop", "Buy_"));

    [Fact]
    public async Task A_language_change_shows_after_initialising()
    {
        await LocalizationConverter.AbosrbOneLangAsync("Localization_zh", Texts.LanguageFile(("Shop", "Sell", "賣")));
        Localizer.LanguageName = "zh";
        Assert.Equal("Sell", Localizer.GetLocalization("Shop", "Sell"));
        Localizer.Clear();
        Localizer.Initialize();
        Assert.Equal("賣", Localizer.GetLocalization("Shop", "Sell"));
    }

    [Fact]
    public void A_later_file_adds_to_and_replaces_texts_and_a_cut_one_changes_nothing()
    {
        Texts.Use("en", ("Shop", "Sell", "Sell now"), ("Bank", "Lend", "Lend"));
        Assert.Equal("Sell now", Localizer.GetLocalization("Shop", "Sell"));
        Assert.Equal("Buy", Localizer.GetLocalization("Shop", "Buy_1"));

        var whole = (MemoryStream)Texts.LanguageFile(("Shop", "Sell", "Broken"), ("Shop", "Buy_1", "Broken"));
        var cut = new MemoryStream(whole.ToArray()[..^3]);
        Assert.ThrowsAny<Exception>(() => LocalizationConverter.abosrbOneLang("en", cut));
        Localizer.Initialize();
        Assert.Equal("Sell now", Localizer.GetLocalization("Shop", "Sell"));
    }
}
