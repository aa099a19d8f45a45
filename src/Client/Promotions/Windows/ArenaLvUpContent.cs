using Engine;

namespace ZarnGame.Client;

/// <summary>The window of an arena offer: its card or chest first, and the cards to choose from if it has any.</summary>
public class ArenaLvUpContent : FeaturedPackageContent
{
    [Part] private List<Transform> NInOnePivotList = [];
    [Part] private Transform SpecificCardTrans = null!;

    public override void Init(ShopSlotDBEntity slot)
    {
        var pool = slot.itemList.FindLast(static item => item.ListOfInt.Count > 0);
        var specific = slot.itemList.FindLast(static item => item is { ListOfInt.Count: 0, rewardType: EShopItemType.Card or EShopItemType.Chest });
        if (pool is not null) ShowPool(NInOnePivotList, pool, quantities: []);
        if (specific is not null) Feature(SpecificCardTrans, specific, slot);
        ShowOthers(slot.itemList.Where(item => item != pool && item != specific));
    }
}
