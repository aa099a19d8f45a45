namespace MatchMaking;

/// <summary>How strongly each card goes with each hero, and how that value spreads over the heroes.</summary>
public class HeroCardCorrelationTable
{
    private const string cardString = "card";

    /// <summary>By arena level, hero id and card id.</summary>
    public Dictionary<int, Dictionary<int, Dictionary<int, float>>> correlationTable = [];

    /// <summary>By arena level and card id: median and standard deviation of the card's positive correlations.</summary>
    public Dictionary<int, Dictionary<int, MorviaTuple<float, float>>> medianAndStdTable = [];

    public HeroCardCorrelationTable() => Init();

    /// <summary>Rebuilds both maps from the statistics that are loaded now.</summary>
    public void Init()
    {
        InitCorrelationTable();
        InitMedianAndStdTable();
    }

    /// <returns>The stored map, which the caller must not change.</returns>
    public Dictionary<int, float> GetCorrelationTable(int arenaLv, int heroId) => correlationTable.GetValueOrDefault(arenaLv)?.GetValueOrDefault(heroId) ?? [];

    public Dictionary<int, MorviaTuple<float, float>> GetMedianAndStdTable(int arenaLv) => medianAndStdTable.GetValueOrDefault(arenaLv) ?? [];

    /// <summary>Sorts <paramref name="input"/> in place.</summary>
    public static float GetMedian(List<float> input)
    {
        input.Sort();
        var middle = input.Count / 2;
        return input.Count % 2 == 1 ? input[middle] : (input[middle - 1] + input[middle]) / 2;
    }

    /// <summary>The population standard deviation.</summary>
    public static float GetStdev(List<float> input)
    {
        var mean = input.Average();
        return MathF.Sqrt((float)input.Sum(value => Math.Pow(value - mean, 2)) / input.Count);
    }

    private void InitCorrelationTable()
    {
        var rows = SO_CardHeroCorrExcelManager.Instance;
        var cardIds = typeof(SO_CardHeroCorrExcelEntity).GetProperties()
            .Where(static column => column.Name.StartsWith(cardString, StringComparison.Ordinal))
            .Select(static column => int.Parse(column.Name[cardString.Length..])).ToList();
        correlationTable = ArenaCards.Levels(rows.GetList().ConvertAll(static row => (row.startArena, row.endArena))).ToDictionary(
            static level => level,
            level => ArenaCards.Heroes(level).ToDictionary(
                static hero => hero,
                hero => rows.GetExcel(hero, level) is { } row ? cardIds.ToDictionary(static id => id, row.GetCorrelation) : []));
    }

    private void InitMedianAndStdTable()
    {
        medianAndStdTable = [];
        foreach (var (level, heroes) in correlationTable.Where(static level => level.Value.Count > 0))
        {
            var spread = medianAndStdTable[level] = [];
            foreach (var card in heroes.Values.First().Keys)
            {
                List<float> values = [.. heroes.Values.Select(cards => cards.GetValueOrDefault(card)).Where(static value => value > 0)];
                if (values.Count > 0) spread[card] = new(GetMedian(values), GetStdev(values));
            }
        }
    }
}
