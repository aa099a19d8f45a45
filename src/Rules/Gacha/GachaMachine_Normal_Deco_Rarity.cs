/*
 * Expands a gacha's decoration rows into single items, from which the inherited roll, the display
 * list and the chance table all work. Named rows become featured copies, and pools become one copy
 * for each remaining decoration, computed anew on each call.
 */
namespace ZarnGame;

/// <summary>Draws decorations. Named ones are featured; a pool's weight is spread over the other decorations of its rarity.</summary>
public sealed class GachaMachine_Normal_Deco_Rarity : GachaMachine_Base
{
    public override IReadOnlyList<GachaItemExcelEntity> GetAllGachaItem(GachaMainExcelEntity gacha, PlayerData playerData)
    {
        var rows = SortedRows(gacha);
        // A named decoration that is missing or not gachible drops out together with its weight.
        var featured = rows.Where(static row => row.PoolOf<EDecoRarity>() is null && row.DecoRow is { IsGachible: true })
            .Select(static row => row.Clone(isFeatured: true)).ToList();
        // Named rows yield nothing here, as their null pool equals no rarity. Featured items must
        // go before the counting: a pool of weight 6 with four decorations, one of them featured,
        // gives the other three 2 each.
        var buckets = rows
            .SelectMany(static pool => HomeLandFacilityExcelManager.Instance.GetList()
                .Where(deco => deco.IsGachible && deco.decoRarity == pool.PoolOf<EDecoRarity>())
                .Select(deco => pool.Clone(deco.DecoID, isFeatured: false)))
            .Where(item => !featured.Exists(named => GachaItemExcelEntity.IsSameGachaItem(named, item)))
            .GroupBy(static item => (item.DecoRow!.decoRarity, item.GachaRewardType));
        return [.. featured, .. buckets.SelectMany(static bucket => bucket.Select(item => item.Clone(weight: item.probability / bucket.Count())))];
    }

    /// <remarks>Made from what can really be drawn, with the rarities of the pools first.</remarks>
    public override OrderedDictionary<(EDecoRarity Rarity, FinalRewardType Kind), float> GetDecoGachaProbabiltyTable(
        GachaMainExcelEntity gacha, PlayerData playerData) =>
        SharesByRarity([.. GetAllGachaItem(gacha, playerData).OrderBy(static item => item.isPickUpItem)], static item => item.DecoRow!.decoRarity);

    private static List<GachaItemExcelEntity> SortedRows(GachaMainExcelEntity gacha) =>
        [.. (gacha.allGachaItems ?? []).Where(static row => row.IsDecoration)
            .Order(Comparer<GachaItemExcelEntity>.Create(GachaItemExcelEntity.SortByDecoRarity))];
}
