/*
 * Shows a package with its items, texts, price and remaining time before the purchase. Fill does
 * the work whenever the base sets or refreshes the slot, and takes the colours from the row of the
 * shop that the slot belongs to.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Confirms a package: all its items, in the shop's colours.</summary>
public class BuyingEventInfoPanel : BuyingSlotPanelBase
{
    [Part] private Text itemName = null!;
    [Part] private Text itemDesc = null!;
    [Part] private Graphic itemPanelBg = null!;
    [Part] private Graphic itemPanelFrame = null!;
    [Part] private ShopItem_PriceGroup priceGroup = null!;
    [Part] private ShopSlotTimeCounter timeCounter = null!;
    [Part] private PackageItemList itemList = null!;

    /// <summary>The price before a running discount.</summary>
    [Part] private Text originCashText = null!;

    public override bool AutoCloseWhenBuyFinishUnderThisPopup => true;

    protected override bool Fill(ShopSlotDBEntity shown)
    {
        // The first item supplies the fallback texts below, so a package without items is refused.
        if (shown.itemList is not [var first, ..]) return false;
        itemList.Show(shown, shopId, ShopItemInfo.ShowInPackage);
        var item = first.rewardType == EShopItemType.PlayerItem ? PlayerItemExcelManager.Instance.GetDataByID(first.itemName) : null;
        // The slot's own title wins, then the name of the first item if it is a player item with a
        // row, then the name of its reward type. The description follows the same order.
        itemName.Content = shown.slotTitle is { Length: > 0 } title ? title : item?.itemName ?? first.rewardType.GetDisplayString();
        itemDesc.Content = shown.slotInfo is { Length: > 0 } info ? info : item?.itemIntro ?? Localizer.GetLocalization("ShopItemHint", $"{first.rewardType}");
        var colors = ShopMainColorExcelManager.Instance.GetDataByID(ShopMainExcelManager.Instance.GetDataByID(shopId)?.shopMainColorId ?? "");
        // A missing or unreadable colour leaves the current one in place.
        if (TextColor.TryParse(colors?.ShopEventInfoPanelColor ?? "", out var panel)) itemPanelBg.Color = panel;
        if (TextColor.TryParse(colors?.ShopEventInfoPanelFrameColor ?? "", out var frame)) itemPanelFrame.Color = frame;

        priceGroup.Init(shown);
        originCashText.Content = shown.CurrentPrice < shown.priceQuantity ? ShopText.Of("WasPrice", shown.priceQuantity) : "";
        // The counter's callback fills the popup again from the player's current record of the
        // slot.
        timeCounter.SetData(shown, shopId, RefreshInfoPanel);
        return true;
    }
}
