namespace MatchMaking;

/// <summary>The cards that the statistics of an arena level cover, by rarity and then in table order.</summary>
internal static class ArenaCards
{
    public static List<int> Heroes(int arenaLv) => OfRarities(arenaLv, [CardRarityType.character, CardRarityType.legendary])
        .Where(static card => card.cardType == ECardType.Character).Select(static card => card.id).ToList();

    public static List<int> Playable(int arenaLv) =>
        [.. OfRarities(arenaLv, [CardRarityType.normal, CardRarityType.rare, CardRarityType.epic]).Select(static card => card.id)];

    /// <summary>Every level from the lowest start to the highest end of the ranges.</summary>
    public static IEnumerable<int> Levels(List<(int Start, int End)> ranges)
    {
        if (ranges.Count == 0) return [];
        var first = ranges.Min(static range => range.Start);
        return Enumerable.Range(first, Math.Max(0, ranges.Max(static range => range.End) - first + 1));
    }

    private static IEnumerable<BaseCardExcelEntity> OfRarities(int arenaLv, CardRarityType[] rarities) =>
        rarities.SelectMany(rarity => BaseCardExcelManager.Instance.getDataListLvRarity(arenaLv, rarity));
}
