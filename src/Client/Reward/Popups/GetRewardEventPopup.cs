using Engine;

namespace ZarnGame;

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

    public void SetInfoPanel(ShopSlotDBEntity slot, string shopId) => itemList.Show(slot, shopId);

    public void OnClick_Popup() => OverlapUIManager.Instance.ClosePopupDirectly<GetRewardEventPopup>();
}
