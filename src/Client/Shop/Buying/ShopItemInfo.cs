using System.Numerics;

namespace ZarnGame.Client;

/// <summary>Opens the details of an item that the player pressed inside an offer.</summary>
public static class ShopItemInfo
{
    /// <summary>Has the form of <see cref="ShopSlotPressed"/>. The slot's first item decides.</summary>
    public static void Show(ShopSlotDBEntity slot, Vector3 position, string shopId)
    {
        var item = slot.itemList[0];
        if (item.rewardType == EShopItemType.PlayerItem) BuyingSlotPanelBase.Open<BuyingPlayerItemInfoPanel>(null, slot, shopId);
        else if (item.ChestRow is not null) BuyingSlotPanelBase.Open<BuyingChestInfoPanel>(null, slot, shopId);
        else ShowCardInfo(item.CardRow);
    }

    /// <summary>Like <see cref="Show"/>, except for chests that packages advertise by a card: these have no details.</summary>
    public static void ShowInPackage(ShopSlotDBEntity slot, Vector3 position, string shopId)
    {
        if (slot.itemList[0].ChestRow is null or { ChestImgForGiftType: EChestImgForGiftType.Normal }) Show(slot, position, shopId);
    }

    public static void ShowCardInfo(BaseCardExcelEntity? card)
    {
        if (card is null) return;
        var owned = Player.playerCard?.GetValueOrDefault(card.id);
        CardInfoPopups.Open(
            owned is null ? NewCardController.Preview(card.id) : new(owned),
            card.cardType == ECardType.Character ? CardDeckPanelState.ChooseChar : CardDeckPanelState.EditDeck);
    }
}
