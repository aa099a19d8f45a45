namespace ZarnGame;

/// <summary>Turns a gacha's rows into what a player can draw, draws from that, and tells the chances. A machine keeps no state.</summary>
public abstract class GachaMachine_Base
{
    public virtual IReadOnlyList<GachaItemExcelEntity> GetAllGachaItem(GachaMainExcelEntity gacha, PlayerData playerData) => gacha.allGachaItems ?? [];

    /// <summary>Draws with replacement. The list is empty if there is nothing to draw.</summary>
    public virtual List<GachaItemExcelEntity> RollRewardWithNum(GachaMainExcelEntity gacha, int count, PlayerData playerData)
    {
        List<GachaItemExcelEntity> items = [.. GetAllGachaItem(gacha, playerData).Where(static item => item.probability > 0)];
        var total = TotalWeight(items);
        return items.Count == 0 ? [] : [.. Enumerable.Range(0, Math.Max(0, count)).Select(_ => ItemAt(items, RandomGenerator.nextFloat(0, total)))];
    }

    /// <summary>The chance of each rarity and kind, in the order in which they are shown.</summary>
    public virtual OrderedDictionary<(EDecoRarity Rarity, FinalRewardType Kind), float> GetDecoGachaProbabiltyTable(
        GachaMainExcelEntity gacha, PlayerData playerData) => [];

    /// <summary>Copies of the drawable items by kind, whose weights add up to 1.</summary>
    public OrderedDictionary<FinalRewardType, List<GachaItemExcelEntity>> GetAllReward_CateByRewardType_ForClientUI(
        GachaMainExcelEntity gacha, PlayerData playerData)
    {
        var items = GetAllGachaItem(gacha, playerData);
        var total = TotalWeight(items);
        return new(items.GroupBy(static item => item.GachaRewardType)
            .Select(kind => KeyValuePair.Create(kind.Key, kind.Select(item => item.Clone(weight: item.probability / total)).ToList())));
    }

    protected static float TotalWeight(IEnumerable<GachaItemExcelEntity> items) => items.Sum(static item => item.probability);

    /// <summary>Adds up the shares of the items by rarity and kind. Items without a rarity count in the total only.</summary>
    protected static OrderedDictionary<(EDecoRarity Rarity, FinalRewardType Kind), float> SharesByRarity(
        IReadOnlyList<GachaItemExcelEntity> items, Func<GachaItemExcelEntity, EDecoRarity?> rarityOf)
    {
        var total = TotalWeight(items);
        OrderedDictionary<(EDecoRarity, FinalRewardType), float> shares = [];
        foreach (var item in items)
        {
            if (rarityOf(item) is { } rarity)
                shares[(rarity, item.GachaRewardType)] = shares.GetValueOrDefault((rarity, item.GachaRewardType)) + item.probability / total;
        }
        return shares;
    }

    private static GachaItemExcelEntity ItemAt(List<GachaItemExcelEntity> items, float roll)
    {
        float end = 0;
        // Rounding can put the roll at the very end of the last interval.
        return items.Find(item => roll < (end += item.probability)) ?? items[^1];
    }
}
