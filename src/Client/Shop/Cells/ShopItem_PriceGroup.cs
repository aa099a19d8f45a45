/*
 * Init clears the group and then shows a price or, if ShopSlotBase.CanBuy refuses the slot, a word
 * in hasBoughtText. ShowPrice picks the form of the price and sends ads to SetWatchAdPrice, which
 * adds a mark beside the text. Each price ends up in Show, which clears the group again, so marks
 * must be set after it.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A slot's price, or the mark that replaces it when there is nothing left to buy.</summary>
[NeedsRect]
public class ShopItem_PriceGroup : Component
{
    [Part] public SceneObject ableToBuyObject = null!;
    [Part] public Text priceText = null!;
    [Part] public Image priceImage = null!;
    /// <summary>
    /// Optional: without it, a slot that can't be bought leaves the group empty.
    /// </summary>
    public Text? hasBoughtText;

    /// <summary>Shown when a privilege skips the ad.</summary>
    public SceneObject? adFreePrice;

    /// <summary>Shown when an ad will play.</summary>
    public SceneObject? iAAFreeTag;

    private static PlayerData Player => ClientDataController.Instance.fromServerData.playerData;

    public static bool HasWatchAdTimeLeft(ShopSlotDBEntity slot) => slot.HasAdvertisementLeftFor(Player);

    public void Init(ShopSlotDBEntity slot)
    {
        CloseAllPriceGroup();
        // Ownership is tested before the payment type below, so a free slot whose goods the player
        // owns reads "Owned", not "collected".
        bool isOwned = slot.IsOwnedBy(Player), isGift = slot.paymentType is EShopPayment.Free or EShopPayment.Advertisement;
        if (ShopSlotBase.CanBuy(slot)) ShowPrice(slot);
        else if (hasBoughtText != null)
        {
            hasBoughtText.Object.Active = true;
            hasBoughtText.Content = ShopText.Of(isOwned ? "Owned" : isGift ? "collected" : "isBought");
        }
    }

    /// <param name="icon"><c>null</c> for a price that is only a word.</param>
    public void Show(string text, Sprite? icon = null)
    {
        // This hides the ad marks too, so a caller that wants one sets it after this call.
        CloseAllPriceGroup();
        ableToBuyObject.Active = true;
        priceText.Content = text;
        priceImage.Object.Active = icon != null;
        if (icon != null) priceImage.Sprite = icon;
    }

    public void CloseAllPriceGroup()
    {
        ableToBuyObject.Active = false;
        CardLooks.Show(adFreePrice, false);
        CardLooks.Show(iAAFreeTag, false);
        CardLooks.Show(hasBoughtText, false);
    }

    private void ShowPrice(ShopSlotDBEntity slot)
    {
        // A payment without an icon is shown as the localized name of its type, and its amount is
        // left out.
        if (slot.paymentType == EShopPayment.Advertisement) SetWatchAdPrice(slot);
        else if (StaticDataGetter.LoadShopPriceImg(slot.paymentType, slot.paymentStrParam) is { } icon) Show($"{slot.CurrentPrice}", icon);
        else Show(ShopText.Of($"{slot.paymentType}"));
    }

    private void SetWatchAdPrice(ShopSlotDBEntity slot)
    {
        // Without a table row for the token there is no exemption, so the slot counts as one with
        // an ad to watch.
        var exemption = AdTokenExcelManager.Instance.GetDataByID(slot.paymentStrParam) is { } token ? AdRules.FindExemption(token, Player) : null;
        // When no ad is left, the shop's remaining time stands where the price would be.
        if (HasWatchAdTimeLeft(slot)) Show(ShopText.Of(exemption is null ? "WatchAd" : "NoAdFreeChestText"));
        else Show(Player.GetShopByShopId(slot.shopMainId)?.GetRemainTimeText() ?? "");
        // An exemption other than Success_PriviledgeDontNeedAD shows neither mark.
        CardLooks.Show(iAAFreeTag, exemption is null);
        CardLooks.Show(adFreePrice, exemption == EAdHandleResultType.Success_PriviledgeDontNeedAD);
    }
}
