/*
 * Shows a single item by placing the content prefab of its kind under populateContentPlace and
 * passing quantity and display changes on to it. SetData or SetNInOneData comes first: they
 * remember the item and replace the content of an earlier call. The hide and text methods act on
 * the current content only, so they have to be repeated after it is replaced.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>One item of a package, or one reward of a list, without window or price.</summary>
[NeedsRect]
public class SingleShopEventItemGroupSubItem : Component
{
    [Part] public Transform populateContentPlace = null!;
    public Text? itemNameText;
    public SceneObject? ownedMark;

    [NotCopied] public ShopItemContent_Base? instantiatedContent;
    [NotCopied] public ShopSlotItemDBEntity? item;
    [NotCopied] public int order;

    /// <param name="order">A card shows its piece bar only at order 0.</param>
    public void SetData(ShopSlotItemDBEntity item, int order)
    {
        LoadPrefab(item, order);
        LoadQuantity(item);
    }

    /// <summary>
    /// The reward must be convertible to a shop item, since a null result isn't handled here.
    /// </summary>
    public void SetData(RewardContentExcelEntity reward, int order) => SetData(ShopSlotItemDBEntity.GetShopSlotItemDataByMissionReward(reward)!, order);

    /// <summary>Shows one of the cards that the item lists, with its entry of the quantities if there is one.</summary>
    public void SetNInOneData(ShopSlotItemDBEntity item, int order, int indexInList, List<int> quantityList)
    {
        this.item = item;
        this.order = order;
        // The card prefab is used whatever the item's own rewardType is, because the entry shown
        // is a card id from its list. The cast below depends on this.
        instantiatedContent =
            ShopItemContent_Base.Replace(instantiatedContent, StaticDataGetter.GetSingleShopItemPrefabName(EShopItemType.Card), populateContentPlace);
        ((ShopItemContent_Card)instantiatedContent!).InitShopEventItemNInOne(item, indexInList);
        // With quantities [5, 8], index 1 shows 8. With an empty list the index is out of range,
        // -1 is passed, and the item's own quantity appears.
        LoadQuantity(item, indexInList < quantityList.Count ? quantityList[indexInList] : -1);
    }

    /// <summary>
    /// Leaves the quantity alone; SetData calls LoadQuantity afterwards because the content must
    /// exist first.
    /// </summary>
    public void LoadPrefab(ShopSlotItemDBEntity item, int order)
    {
        this.item = item;
        this.order = order;
        var name = item.rewardType == EShopItemType.Chest ? "ChestItemWithBGPrefab" : StaticDataGetter.GetSingleShopItemPrefabName(item.rewardType);
        instantiatedContent = ShopItemContent_Base.Replace(instantiatedContent, name, populateContentPlace);
        WithContent(content => content.InitShopEventItem(item, order, itemNameText));
    }

    /// <param name="overrideQuantity">Negative for the item's own.</param>
    public void LoadQuantity(ShopSlotItemDBEntity item, int overrideQuantity = -1, bool isSetBoughtEffect = false) =>
        WithContent(content => content.SetQuantityText(isSetBoughtEffect ? 0 : overrideQuantity >= 0 ? overrideQuantity : item.quantity));

    public void HideBar() => WithContent(static content => content.HideProgressBarAndLevelCountText());

    public void HideQuantity() => WithContent(static content => content.HideQuantityPanel());

    public void HideCardLevelUpCountText() => WithContent(static content => content.HideLevelCountText());

    public void HideLegendaryEffect() => WithContent(static content => content.CloseLegendaryParticle());

    public void SetCardQuantityText(string text) => WithContent(content => content.SetQuantityText(text));

    public bool isFortuneChest() => item?.ChestRow?.chestFunctionalType == ChestFunctionalType.Fortune;

    public void OnClick_ShowChestInfo()
    {
        // Only items with a chest row react. The item is wrapped in a new slot because the info
        // window takes a slot.
        if (item?.ChestRow is not null) ShopItemInfo.Show(new() { itemList = [item] }, default, "");
    }

    /// <summary>
    /// Calls made before any content was created are dropped without effect and aren't repeated
    /// later.
    /// </summary>
    private void WithContent(Action<ShopItemContent_Base> change)
    {
        if (instantiatedContent != null) change(instantiatedContent);
    }
}
