using Engine;

namespace ZarnGame.Client;

/// <summary>All items of a package in a row, each with the widget of its kind. A press on one opens its details.</summary>
[NeedsRect]
public class PackageItemList : Component
{
    [Part] private SingleShopItem slotPrefab = null!;
    [Part] private FourthShopItem slotFourPrefab = null!;
    [Part] private GuildSharedGiftShopItem slotGuildSharePre = null!;

    [NotCopied] private readonly List<SingleShopItem> eventItems = [];
    [NotCopied] private readonly List<FourthShopItem> foureventItems = [];
    [NotCopied] private readonly List<GuildSharedGiftShopItem> guildSharedItems = [];

    public void SetCardQuantityText(string text) => eventItems.ForEach(cell => cell.SetCardQuantityText(text));

    /// <param name="onPress"><c>null</c> opens the details of every item that has any.</param>
    public void Show(ShopSlotDBEntity slot, string shopId, ShopSlotPressed? onPress = null)
    {
        var isShared = slot.itemList.ToLookup(static item => item.rewardType == EShopItemType.GuildSharedItem);
        var listsCards = isShared[false].ToLookup(static item => item.ListOfInt.Count > 0);
        eventItems.Fill(slotPrefab, [.. listsCards[false]], (cell, item) =>
        {
            var single = slot.DeepCopy();
            single.itemList = [item];
            cell.Init(onPress ?? ShopItemInfo.Show);
            cell.SetPartialDataForEventInfo(single, shopId);
        });
        foureventItems.Fill(slotFourPrefab, [.. listsCards[true]], static (cell, item) => cell.Init(item));
        guildSharedItems.Fill(slotGuildSharePre, [.. isShared[true]], static (cell, item) => cell.Init(item));
    }
}
