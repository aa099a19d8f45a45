namespace ZarnGame;

/// <summary>Some chests are advertised by the card that they promise, or by their number of cards. The substitute is only shown.</summary>
public static class ShopFakeItemGenerator
{
    public static ShopSlotItemDBEntity CheckToGenerateFakeCardsForChests(ShopSlotItemDBEntity item)
    {
        var player = ClientDataController.Instance.fromServerData.playerData;
        if (item.ChestRow is not { } chest
            || ChestInfoExcelManager.Instance.getDataByTypeTier(chest.chestType, player.playerDBEntity!.ArenaLV) is not { } content)
            return item;
        return chest.ChestImgForGiftType switch
        {
            EChestImgForGiftType.VIPType1 or EChestImgForGiftType.VIPType2 or EChestImgForGiftType.VIPTypeDouble =>
                ShopSlotItemDBEntity.Of(EShopItemType.UnknowSVIPCheset, content.totalCard_NotIncludeMust, chest.chestType),
            EChestImgForGiftType.FixChestType1 or EChestImgForGiftType.FixChestType2
                when player.chestFixCardTable?.GetValueOrDefault(chest.chestType) is [var card, ..] =>
                ShopSlotItemDBEntity.Of(EShopItemType.Card, content.totalCard_NotIncludeMust, card.cardId),
            _ => item,
        };
    }
}
