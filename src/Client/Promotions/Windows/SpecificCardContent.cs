using Engine;

namespace ZarnGame.Client;

/// <summary>The window of a gift that brings more of a card the player often uses.</summary>
public class SpecificCardContent : FeaturedPackageContent
{
    [Part] private Transform SpecificCardTrans = null!;

    public override void Init(ShopSlotDBEntity slot)
    {
        var card = slot.itemList.FindLast(static item => item.rewardType == EShopItemType.Card);
        if (card is not null) Feature(SpecificCardTrans, card, slot);
        ShowOthers(slot.itemList.Where(item => item != card));
    }
}
