namespace MatchMaking;

/// <summary>The cards that do best against each hero.</summary>
public class CardToHeroWinRateTable
{
    /// <summary>By arena level and hero id, the best card first.</summary>
    public Dictionary<int, Dictionary<int, List<(int CardId, float WinRate)>>> cardTable = [];

    public CardToHeroWinRateTable() => Init();

    /// <summary>Rebuilds the table from the statistics that are loaded now. Without correlations there are no counter cards.</summary>
    public void Init()
    {
        cardTable = [];
        if (SO_CardHeroCorrExcelManager.Instance.GetList().Count == 0) return;
        var rates = SO_CardToHeroWinRateExcelManager.Instance;
        foreach (var level in ArenaCards.Levels(rates.GetList().ConvertAll(static row => (row.startArena, row.endArena))))
        {
            var cards = ArenaCards.Playable(level);
            cardTable[level] = ArenaCards.Heroes(level).ToDictionary(
                static hero => hero,
                hero => cards.Select(card => (card, rate: rates.GetWinRate(card, hero, level))).OrderByDescending(static card => card.rate).ToList());
        }
    }

    public List<(int CardId, float WinRate)> GetCounterCards(int arenaLv, int playerCharId) =>
        [.. cardTable.GetValueOrDefault(arenaLv)?.GetValueOrDefault(playerCharId) ?? []];
}
