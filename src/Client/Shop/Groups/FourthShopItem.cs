using Engine;

namespace ZarnGame.Client;

/// <summary>An item that lists several cards. A press on one opens its details.</summary>
[NeedsRect]
public class FourthShopItem : Component
{
    [Part] private List<SingleShopEventItemGroupSubItem> places = [];

    /// <param name="overrideQuantity">Negative for the item's own.</param>
    public void Init(ShopSlotItemDBEntity slotItem, int overrideQuantity = -1)
    {
        var cards = slotItem.ListOfInt;
        foreach (var (index, place) in places.Index())
        {
            place.Object.Active = index < cards.Count;
            if (index < cards.Count)
                place.SetData(ShopSlotItemDBEntity.Of(EShopItemType.Card, overrideQuantity < 0 ? slotItem.quantity : overrideQuantity, cards[index]), 1);
        }
    }

    public void OnPressCard(int index) => ShopItemInfo.ShowCardInfo(places[index].item?.CardRow);
}
