/*
 * Checks gachas, their egg pictures and their items, and that shop items of the gacha type name a
 * gacha. Decorations are gathered first, because the item rules search them. An item names either
 * one thing or a pool that is known by its rarity, and the two follow different rules.
 */
namespace ZarnGame.Content;

internal sealed class GachaReferences : IContentReferences
{
    /// <summary>
    /// A picture path with this prefix names a sprite; the rest of the path is the sprite's own
    /// path.
    /// </summary>
    private const string Drawn = "{resource}/";

    public void Check(ReferenceChecker check)
    {
        List<HomeLandFacilityExcelEntity> decorations = [];
        check.Each<HomeLandFacilityExcelEntity>(decorations.Add);
        check.Each<GachaMainExcelEntity>(gacha =>
        {
            check.Class<GachaMachine_Base>(gacha.GachaMachineName);
            check.Value<GachaItemExcelEntity>(static item => item.GachaID, gacha.GachaID);
            // Each gacha needs an egg for every rarity, keyed by egg type and rarity name joined
            // with an underscore. A new rarity therefore needs a row for each egg type in use.
            check.Rows<GachaEggRarityExcelEntity>(Enum.GetNames<EGachaEggRarity>().Select(rarity => $"{gacha.GachaEggTypeID}_{rarity}"));
            foreach (var path in (string[])[gacha.GachaMachine1Image, gacha.GachaMachine2Image, gacha.GachaKnobImage, gacha.GachaStickersImage])
                CheckPicture(check, path);
        });
        check.Each<GachaEggRarityExcelEntity>(egg => CheckPicture(check, egg.GachaEggRarityImage));

        // Pools met so far, by gacha, reward type and item name. Add returns false for a repeat,
        // which makes the second row of the same pool a fault.
        HashSet<(string, FinalRewardType, string)> pools = [];
        check.Each<GachaItemExcelEntity>(item =>
        {
            check.Row<GachaMainExcelEntity>(item.GachaID);
            check.Row<GachaTypeDataExcelEntity>($"{item.GachaRewardType}");
            check.Require(item.quantity > 0, "an item needs a quantity");
            check.Require(item.GachaRewardType != FinalRewardType.SpecificCard || item.itemName != "", "it names no card");
            // A name that reads as a rarity of decorations or cards marks a pool. Any other name
            // must be a card, unless the item is a decoration, which is checked below.
            if (item.PoolOf<EDecoRarity>() != null || item.PoolOf<CardRarityType>() != null)
                check.Require(pools.Add((item.GachaID, item.GachaRewardType, item.itemName)), "a gacha has one pool of a rarity and kind");
            else if (!item.IsDecoration) check.Row<BaseCardExcelEntity>(item.itemName);
            if (item.IsDecoration)
            {
                // Either the name is a decoration's id, or the pool's rarity has at least one
                // decoration. In both cases that decoration must be open to gachas, so a pool
                // can't be empty.
                check.Require(
                    decorations.Exists(deco => deco.IsGachible && (deco.DecoID == item.itemName || deco.decoRarity == item.PoolOf<EDecoRarity>())),
                    "an item or pool names a decoration that gachas may give");
            }
        });
        check.Each<ShopItemExcelEntity>(item => check.Row<GachaMainExcelEntity>(item.itemType == EShopItemType.Gacha ? item.itemName : ""));
    }

    private static void CheckPicture(ReferenceChecker check, string path)
    {
        // Paths without the prefix are passed over without a check.
        if (path.StartsWith(Drawn, StringComparison.Ordinal)) check.Sprite("", path[Drawn.Length..]);
    }
}
