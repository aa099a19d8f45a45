namespace MatchMaking;

/// <summary>Chooses the heroes to field against a player's hero: harder ones the longer the player has been winning.</summary>
public class HeroMatchupWinRateTable
{
    /// <returns>The win rate of the player's hero against each hero of the level.</returns>
    public Dictionary<int, float> GetCharWinRateGroup(int arenaLv, int playerCharId) =>
        ArenaCards.Heroes(arenaLv).ToDictionary(static hero => hero, hero => SO_HeroMatchWinRateExcelManager.Instance.GetWinRate(playerCharId, hero, arenaLv));

    /// <summary>A random third of the level's heroes, weighted by the streak.</summary>
    public List<int> GetPossibleCharGroup(int arenaLv, float straightWinIndicator, int playerCharId)
    {
        var heroes = StrongestFirst(arenaLv, playerCharId);
        var (start, end) = GetStartAndEndIndex(heroes.Count, straightWinIndicator);
        return [.. heroes.Take(start..(end + 1))];
    }

    /// <returns>Inclusive indices into the heroes sorted from the strongest opponent to the weakest.</returns>
    public (int Start, int End) GetStartAndEndIndex(int totalCount, float straightWinIndicator)
    {
        if (totalCount <= 3) return (0, Math.Max(0, totalCount - 1));
        var (strong, middle) = Weights(straightWinIndicator);
        var third = totalCount / 3;
        var draw = RandomGenerator.nextFloat(0, 1);
        if (draw <= strong) return (0, third - 1);
        return draw <= strong + middle ? (third, 2 * third - 1) : (2 * third, totalCount - 1);
    }

    /// <summary>The third of the level's heroes that the streak selects, without chance.</summary>
    public List<int> GetFixStrengthCharGroup(int arenaLv, float straightWinIndicator, int playerCharId)
    {
        var definitions = GameDefinitions.Instance;
        var heroes = StrongestFirst(arenaLv, playerCharId);
        var third = heroes.Count / 3;
        if (straightWinIndicator >= definitions.AI_STRONG_DECK) return heroes[..third];
        return straightWinIndicator >= (definitions.AI_MIDDLE_DECK + definitions.AI_STRONG_DECK) * 0.5f ? heroes[third..(2 * third)] : heroes[(2 * third)..];
    }

    /// <summary>The high probability slides from the weak third over the middle one to the strong one as the streak grows.</summary>
    private static (float Strong, float Middle) Weights(float streak)
    {
        var definitions = GameDefinitions.Instance;
        float start = definitions.AI_MIDDLE_DECK, end = definitions.AI_STRONG_DECK, half = (start + end) * 0.5f;
        float high = definitions.AI_DISPATCHER_HIGH_PROBABILITY, low = (1 - high) * 0.5f;
        if (streak < start) return (low, low);
        if (streak < half) return (low, Slide(start, half, low, high));
        return streak < end ? (Slide(half, end, low, high), Slide(half, end, high, low)) : (high, low);

        float Slide(float from, float to, float first, float last) => ((streak - from) * last + (to - streak) * first) / (to - from);
    }

    private List<int> StrongestFirst(int arenaLv, int playerCharId) =>
        [.. GetCharWinRateGroup(arenaLv, playerCharId).OrderBy(static hero => hero.Value).Select(static hero => hero.Key)];
}
