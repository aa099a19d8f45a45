namespace ZarnGame.Client;

/// <summary>Replaces a chest, for display only, with the card that it promises or with its number of cards.</summary>
public static class ShopFakeItemGenerator
{
    /// <summary>A chest that only may hold its fixed card is shown as itself: a cell has no room to say so.</summary>
    public static ShopSlotItemDBEntity CheckToGenerateFakeCardsForChests(ShopSlotItemDBEntity item) => item.ChestRow?.ChestImgForGiftType switch
    {
        EChestImgForGiftType.VIPType1 or EChestImgForGiftType.VIPType2 or EChestImgForGiftType.VIPTypeDouble when ContentOf(item) is { } content =>
            ShopSlotItemDBEntity.Of(EShopItemType.UnknowSVIPCheset, content.totalCard_NotIncludeMust, item.itemName),
        EChestImgForGiftType.FixChestType2 => FixedCardOf(item) ?? item,
        _ => item,
    };

    /// <summary>The first card of the player's pool for the chest, with the pieces that the chest gives of it; <c>null</c> without a pool.</summary>
    public static ShopSlotItemDBEntity? FixedCardOf(ShopSlotItemDBEntity chest) =>
        Player.chestFixCardTable?.GetValueOrDefault(chest.itemName) is [var card, ..] && ContentOf(chest) is { } content
            ? ShopSlotItemDBEntity.Of(EShopItemType.Card, FortuneCardsSubPanel.QuantityOf(card.cardId, content), card.cardId)
            : null;

    private static ChestInfoExcelEntity? ContentOf(ShopSlotItemDBEntity chest) =>
        ChestInfoExcelManager.Instance.getDataByTypeTier(chest.itemName, Player.playerDBEntity!.ArenaLV);
}
