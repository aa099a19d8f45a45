/*
 * Runs the dispatcher's table lookups and deck building on fixed sample values and joins the
 * answers into one text. The tables come from the current GameContext, so they must be available
 * there first.
 */
namespace MatchMaking;

// Sample answers as text, for whoever has loaded new statistics and wants to see what they lead to.
public partial class AIDispatcher
{
    private const int SampleLevel = 3, SampleHero = 1081, SampleOpponent = 1111;
    private const float SampleStreak = 2.5f;

    /// <summary>
    /// The last ten lines repeat one call because GenerateDeck picks the hero at random from a
    /// group.
    /// </summary>
    public string TestAIDispatcher() => string.Join('\n',
    [
        $"third: {heroMatchupWinRateTable.GetStartAndEndIndex(ArenaCards.Heroes(SampleLevel).Count, SampleStreak)}",
        $"heroes: {string.Join(',', GetPossibleCharCardGroup(SampleLevel, SampleStreak, SampleHero))}",
        $"most used: {string.Join(',', heroMostUsedDeckTable.GetMostUsedDeckByHeroId(SampleHero, SampleLevel))}",
        $"counters: {string.Join(',', cardToHeroWinRateTable.GetCounterCards(SampleLevel, SampleHero))}",
        $"correlations: {string.Join(',', heroCardCorrelationTable.GetCorrelationTable(SampleLevel, SampleHero))}",
        $"spread: {string.Join(',', heroCardCorrelationTable.GetMedianAndStdTable(SampleLevel))}",
        TestGetDeck(SampleLevel, SampleHero, SampleOpponent),
        TestAllPair(),
        .. Enumerable.Range(0, 10).Select(_ => TestGenerateDeck(570, SampleStreak, 1011)),
    ]);

    /// <summary>
    /// Shows the finished deck beside the most used deck it came from, so swapped cards stand out.
    /// </summary>
    public string TestGetDeck(int arenaLv, int playerCharId, int aiCharId) =>
        $"level {arenaLv}, {aiCharId} against {playerCharId}: {string.Join(',', GetDeck(arenaLv, playerCharId, aiCharId))}" +
        $" from {string.Join(',', heroMostUsedDeckTable.GetMostUsedDeckByHeroId(aiCharId, arenaLv))}";

    /// <summary>
    /// Pairs each hero with each hero of the level, itself included: 20 heroes give 400 lines per
    /// level.
    /// </summary>
    public string TestAllPair() => string.Join('\n',
        from level in ArenaCards.Levels(SO_HeroMatchWinRateExcelManager.Instance.GetList().ConvertAll(static row => (row.startArena, row.endArena)))
        from player in ArenaCards.Heroes(level)
        from opponent in ArenaCards.Heroes(level)
        select TestGetDeck(level, player, opponent));

    /// <summary>
    /// The first id is the hero, which DeckOfOneOf puts before the cards.
    /// </summary>
    public string TestGenerateDeck(int elo, float straightWinIndicator, int playerCharId) =>
        string.Join(',', GenerateDeck(elo, straightWinIndicator, playerCharId).Select(static entry => entry.CardID));
}
