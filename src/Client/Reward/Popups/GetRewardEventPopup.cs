using Engine;

namespace ZarnGame.Client;

/// <summary>Shows a list of rewards that have been granted, in the shop's cells. A click on a card, chest or item opens its details.</summary>
public class GetRewardEventPopup : UIPopupBase
{
    private const int NotForSale = -100;

    [Part] public Text itemName = null!;
    [Part] private PackageItemList itemList = null!;

    /// <param name="key">The title's text id.</param>
    public void Init(FinalRewardData tempFinal, string key)
    {
        itemName.Content = Localizer.GetLocalization("UIGetRewardEvent", key);
        Init(tempFinal);
    }

    public void Init(FinalRewardData tempFinal)
    {
        var items = tempFinal.rewards.Where(static reward => reward.CheckValid()).Select(ShopSlotItemDBEntity.GetShopSlotItemDataBySingleFinalRewardData);
        SetInfoPanel(new() { itemList = [.. items.OfType<ShopSlotItemDBEntity>()], buyAbleCount = NotForSale }, "tutorialCheat");
    }

    /// <summary>Shows any slot's items. A gift's cards bear the range that their number was drawn from.</summary>
    public void SetInfoPanel(ShopSlotDBEntity slot, string shopId)
    {
        itemList.Show(slot, shopId);
        if (slot.giftExcel?.GetGiftItemExcelList()?.FindLast(static item => item.cardRuleExcel is not null) is { cardRuleExcel: { } bounds } gift)
            itemList.SetCardQuantityText($"{Counts.Times(gift.Scale(bounds.minValue))}-{Counts.Times(gift.Scale(bounds.maxValue))}");
    }

    public void OnClick_Popup() => Screens.ClosePopupDirectly<GetRewardEventPopup>();
}
