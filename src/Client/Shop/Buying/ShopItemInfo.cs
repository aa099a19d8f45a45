using System.Numerics;

namespace ZarnGame;

/// <summary>Opens the details of an item that the player pressed inside an offer.</summary>
public static class ShopItemInfo
{
    /// <summary>Has the form of <see cref="ShopSlotPressed"/>. The slot's first item decides.</summary>
    public static void Show(ShopSlotDBEntity slot, Vector3 position, string shopId)
    {
        var item = slot.itemList[0];
        if (item.rewardType == EShopItemType.PlayerItem) BuyingSlotPanelBase.Open<BuyingPlayerItemInfoPanel>(null, slot, shopId);
        else if (item.ChestRow?.ChestImgForGiftType == EChestImgForGiftType.Normal) BuyingSlotPanelBase.Open<BuyingChestInfoPanel>(null, slot, shopId);
        else ShowCardInfo(item.CardRow);
    }

    public static void ShowCardInfo(BaseCardExcelEntity? card)
    {
        if (card is null) return;
        var owned = ClientDataController.Instance.fromServerData.playerData.playerCard?.GetValueOrDefault(card.id);
        CardInfoPopups.Open(
            owned is null ? NewCardController.Preview(card.id) : new(owned),
            card.cardType == ECardType.Character ? CardDeckPanelState.ChooseChar : CardDeckPanelState.EditDeck);
    }
}
