namespace ZarnGame;

/// <summary>
/// Chooses cards from those that the player's arena has unlocked. One at its highest level comes only if all of its rarity are, and one that the
/// shop sells already only if it sells them all.
/// </summary>
/// <param name="shop"><c>null</c> if the cards are for something else.</param>
public sealed class ShopGetCardFunction(PlayerData playerData, ShopMainDBEntity? shop = null)
{
    private readonly Dictionary<CardRarityType, ShopRotation<BaseCardExcelEntity>> table = [];

    /// <summary>-1 if there is no such card.</summary>
    public int GetCardId(ShopItemExcelEntity itemExcel) => itemExcel.itemConstrainType switch
    {
        EShopItemConstrainType.OnlyPlayerCurrentArena => GetNewest(itemExcel.rarity),
        EShopItemConstrainType.ByPlayerArena => GetNext(itemExcel.rarity),
        EShopItemConstrainType.ByItemName when int.TryParse(itemExcel.itemName, out int id) => id,
        _ => -1,
    };

    public int GetNext(CardRarityType rarity) => GetNext(RotationOf(rarity), static _ => true);

    /// <summary>A card of the highest arena that has one of this rarity.</summary>
    public int GetNewest(CardRarityType rarity)
    {
        var rotation = RotationOf(rarity);
        var maxLevel = rotation.Rows.Max(static card => (int?)card.requiredArenaLevel);
        return GetNext(rotation, card => card.requiredArenaLevel == maxLevel);
    }

    private int GetNext(ShopRotation<BaseCardExcelEntity> rotation, Predicate<BaseCardExcelEntity> fits) =>
        (rotation.GetNext(card => fits(card) && shop?.Sells(EShopItemType.Card, $"{card.id}") != true) ?? rotation.GetNext(fits))?.id ?? -1;

    private ShopRotation<BaseCardExcelEntity> RotationOf(CardRarityType rarity)
    {
        if (table.TryGetValue(rarity, out var known)) return known;
        var unlocked = BaseCardExcelManager.Instance.getDataListLvRarity(playerData.playerDBEntity!.ArenaLV, rarity);
        var useful = unlocked.FindAll(card => playerData.playerCard?.GetValueOrDefault(card.id) is not { IsAtTopLevel: true });
        return table[rarity] = new(useful.Count > 0 ? useful : unlocked);
    }
}
