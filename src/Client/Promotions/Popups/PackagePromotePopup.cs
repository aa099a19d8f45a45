using Engine;

namespace ZarnGame.Client;

/// <summary>Advertises one package: its items, its price, and the time that its discount still runs.</summary>
public abstract class PackagePromotePopup : PromotePopupBase
{
    [Part] private PackageItemList itemList = null!;
    [Part] private Text infoText = null!;
    [Part] private SceneObject buyButton = null!;
    [Part] private ShopItem_PriceGroup priceGroup = null!;
    [Part] private Text smallCashTxt = null!;
    [Part] private SceneObject cashSlash = null!;
    [Part] private ShopSlotTimeCounter clockGroup = null!;

    /// <summary>The id of the package's shop.</summary>
    protected abstract string packageName { get; }

    public override void OnShow()
    {
        base.OnShow();
        var slot = SlotOf(packageName);
        hasData = slot is not null;
        if (slot is not null) SetInfoPanel(slot, packageName);
        SetBuyingInfo();
    }

    /// <summary>The answer that starts a discount may be applied after the popup was opened.</summary>
    public override void OnShowOver()
    {
        SetBuyingInfo();
        base.OnShowOver();
    }

    public void SetInfoPanel(ShopSlotDBEntity slot, string shopId)
    {
        titleText.Content = slot.slotTitle;
        infoText.Content = slot.slotInfo;
        itemList.Show(slot, shopId);
    }

    /// <summary>Runs again when the discount ends, so that the price shown is always the price taken.</summary>
    public void SetBuyingInfo()
    {
        if (SlotOf(packageName) is not { } slot) return;
        priceGroup.Init(slot);
        buyButton.Active = ShopSlotBase.CanBuy(slot);
        cashSlash.Active = buyButton.Active && slot.CurrentPrice < slot.priceQuantity;
        smallCashTxt.Content = $"{slot.priceQuantity}";
        clockGroup.SetData(slot, packageName, SetBuyingInfo);
    }

    public void OnClick_Buy()
    {
        if (SlotOf(packageName) is { } slot) SendBuyItemRequest(slot, default, packageName);
    }
}
