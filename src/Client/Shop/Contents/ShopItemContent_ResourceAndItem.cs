/*
 * Show first settles whether the item belongs to the backpack, then prefers a display row and
 * falls back on the backpack's own table. The quantity's format depends on that finding, so it
 * must be set after Show. Rewards other than backpack items skip Show and take a large icon.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A currency, whose heap grows with the quantity, or an item of the backpack.</summary>
public class ShopItemContent_ResourceAndItem : ShopItemContent_Picture
{
    public SceneObject? canShareFlag;
    public Image? BG;

    /// <summary>
    /// Written by Show and read by SetQuantityText.
    /// </summary>
    [NotCopied] private bool isPlayerItem;

    public override void SetEventUIData(ShopRightEventUIExcelEntity? eventUIExcel)
    {
        if (eventUIExcel is null || BG == null) return;
        BG.Sprite = StaticDataGetter.LoadSpriteInAtlas("Sprite/ShopSlotBg/", eventUIExcel.singleItemContentBgImage);
        BG.Object.Active = BG.Sprite != null;
        // A colour that can't be parsed leaves the text's present one.
        if (TextColor.TryParse(eventUIExcel.itemNumColor, out var color)) quantityText.Color = color;
    }

    public override void InitAsReward(RewardContentExcelEntity content)
    {
        if (content.rewardType == RewardType.playerItem) base.InitAsReward(content);
        else
        {
            // This branch bypasses the base class, so neither HasItem nor a name is set.
            picture.Sprite = StaticDataGetter.LoadRewardIconBig($"{content.rewardType}");
            quantityText.Content = $"{content.rewardQuantity}";
        }
    }

    /// <summary>
    /// Unlike other pictures, a single piece keeps its count here; a currency shows the bare
    /// number.
    /// </summary>
    public override void SetQuantityText(int quantity) => SetQuantityText(isPlayerItem ? Counts.Times(quantity) : $"{quantity}");

    public override void SetBGandTextUI() => SetEventUIData(ShopRightEventUIExcelManager.Instance.GetDataByID("2021Family"));

    /// <summary>A backpack item without a display row is shown as it is in the backpack.</summary>
    protected override string? Show(ShopSlotItemDBEntity item)
    {
        isPlayerItem = item.rewardType == EShopItemType.PlayerItem;
        var owned = isPlayerItem ? PlayerItemExcelManager.Instance.GetDataByID(item.itemName) : null;
        CardLooks.Show(canShareFlag, owned?.ItemEffectType == EItemEffectType.SendShareGift);
        // The quantity is part of the lookup, so the same currency can have another picture for a
        // larger amount.
        if (ShopItemExtendExcelManager.Instance.GetDataByTypeAndQuantity(item.rewardType, item.quantity, item.itemName) is { } row)
            return Show(row.itemLocalizedName, "Sprite/shop/", row.itemImageName);
        // A currency without a display row has nothing to fall back on and returns null.
        return owned is null ? null : Show(owned.itemName, "Sprite/Consumable/", owned.itemImage);
    }
}
