/// <summary>
/// Applies rows of text parameters to the typed settings, where each id names a setting and the
/// type of that setting decides how the text is parsed. The second test shows that the rows are
/// applied all together or not at all.
/// </summary>
public class GameDefinitionsTests
{
    private static ParamExcelEntity Param(string id, string value) => new() { id = id, value = value };

    [Fact]
    public void ParametersReplaceDefaultsOfEveryKind()
    {
        var settings = new GameDefinitions();
        settings.ApplyParameters(
        [
            Param("GAME_MAX_ROUND", "8"), Param("IS_TEAMKILL", "true"), Param("SHOW_DANGER_RATIO", "0.25"),
            Param("WONDER_TYPES", "MissileBase:ResearchCenter"), Param("CONNECTION_TYPE", "TCP"),
            Param("DAILY_REWARD_OBTAIN_TIME", "1.02:30:00"), Param("PRELOGIN_REWARD_GET_DATE", "2026-01-31 18:00:00"),
            Param("StartCardList", ""),
        ]);

        Assert.Equal(8, settings.GAME_MAX_ROUND);
        Assert.True(settings.IS_TEAMKILL);
        Assert.Equal(0.25f, settings.SHOW_DANGER_RATIO);
        // A colon separates the elements of a list.
        Assert.Equal([EWonderType.MissileBase, EWonderType.ResearchCenter], settings.WONDER_TYPES);
        Assert.Equal(EProtocolType.TCP, settings.CONNECTION_TYPE);
        Assert.Equal(new TimeSpan(1, 2, 30, 0), settings.DAILY_REWARD_OBTAIN_TIME);
        Assert.Equal(new DateTime(2026, 1, 31, 18, 0, 0), settings.PRELOGIN_REWARD_GET_DATE);
        // An empty text gives a list without elements, not one with an empty element.
        Assert.Empty(settings.StartCardList);
    }

    /// <summary>
    /// The three faults are an unknown name, a text that is no number, and an enum given by number,
    /// which is refused because only names count.
    /// </summary>
    [Theory]
    [InlineData("NO_SUCH_SETTING", "1")]
    [InlineData("MAX_DECK", "many")]
    [InlineData("CONNECTION_TYPE", "1")]
    public void AParameterThatFitsNothingIsNamedAndChangesNothing(string id, string value)
    {
        var settings = new GameDefinitions();

        // The valid row comes first on purpose: the default of 12 rounds survives only if nothing
        // is applied before all rows have been parsed.
        var fault = Assert.Throws<FormatException>(() => settings.ApplyParameters([Param("GAME_MAX_ROUND", "8"), Param(id, value)]));

        Assert.Contains(id, fault.Message);
        Assert.Equal(12, settings.GAME_MAX_ROUND);
    }
}
