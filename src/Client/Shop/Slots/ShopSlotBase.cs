using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <param name="position">Where the pressed view is, for the rewards to start from.</param>
public delegate void ShopSlotPressed(ShopSlotDBEntity slot, Vector3 position, string shopId);

/// <summary>
/// Shows one slot and passes a press on to its owner; it never buys anything. The owner calls <see cref="Init"/>, perhaps
/// <see cref="SetEventUIData"/>, then <see cref="SetData"/>.
/// </summary>
[NeedsRect]
public abstract class ShopSlotBase : Component
{
    public ShopItem_PriceGroup? priceGroup;
    public SceneObject? discountValue;
    public Text? discountValueText;
    public SceneObject? buyableCountPanel;
    public Text? buyableCountText;

    [NotCopied] protected ShopSlotPressed? OnPressButtonCallback;
    [NotCopied] protected ShopSlotDBEntity? slot;
    [NotCopied] protected string shopId = "";

    public ShopSlotDBEntity? GetSlot => slot;

    protected ShopMainExcelEntity? ShopRow => ShopMainExcelManager.Instance.GetDataByID(shopId);

    /// <summary>Whether the slot has something left that the player doesn't own.</summary>
    public static bool CanBuy(ShopSlotDBEntity slot) =>
        slot.AbleToBuy && Player.GetShopByShopId(slot.shopMainId)?.AbleToBuy != false && !slot.IsOwnedBy(Player);

    /// <summary>The picture that the shop's colour row names for the slot; <c>null</c> without a row.</summary>
    public static Sprite? BackgroundOf(ShopSlotDBEntity slot, string shopId) =>
        ShopMainExcelManager.Instance.GetDataByID(shopId) is { } shop && ShopMainColorExcelManager.Instance.GetDataByID(shop.shopMainColorId) is { } colors
            ? StaticDataGetter.LoadShopSlotBG(colors.GetSlotBgImgName(shop.intParam, slot.sequence))
            : null;

    public virtual void Init(ShopSlotPressed? callback) => OnPressButtonCallback = callback;

    public virtual void SetEventUIData(ShopRightEventUIExcelEntity? eventUIExcel) { }

    public abstract void SetData(ShopSlotDBEntity slot, string shopId);

    public virtual void OnPressButton()
    {
        if (slot is not null) OnPressButtonCallback?.Invoke(slot, Transform.Position, shopId);
    }

    public virtual bool isFortuneChest() => false;

    public virtual void LockItem(int level) { }

    /// <summary>Fills the price, the value badge and the count of purchases left, where the template has them.</summary>
    protected void LoadOffer(float leastShownValue = 1)
    {
        var shown = slot!;
        if (priceGroup != null) priceGroup.Init(shown);
        CardLooks.Show(discountValue, shown.discountValue > leastShownValue && shown.AbleToBuy);
        if (discountValueText != null) discountValueText.Content = Counts.Times(shown.discountValue);
        CardLooks.Show(buyableCountPanel, shown.buyAbleCount > 1);
        if (buyableCountText != null) buyableCountText.Content = ShopText.Of("Left", shown.buyAbleCount - shown.boughtCount);
    }
}
