using Engine;

namespace ZarnGame.Client;

/// <summary>A package window that puts one thing first. The other items follow in small, so that the window shows all that is paid for.</summary>
public abstract class FeaturedPackageContent : PackageContentBase
{
    [Part] private SingleShopEventItemGroupSubItem otherPattern = null!;

    [NotCopied] private readonly List<SingleShopEventItemGroupSubItem> others = [];

    /// <summary>A card shows the player's pieces of it while the slot can be bought.</summary>
    protected static SingleShopEventItemGroupSubItem Feature(Transform place, ShopSlotItemDBEntity item, ShopSlotDBEntity slot)
    {
        var cell = AddCell(place, nameof(SingleShopEventItemGroupSubItem));
        cell.SetData(item, order: 0);
        if (!slot.AbleToBuy) cell.HideBar();
        return cell;
    }

    /// <summary>Fills one place with each card that the item lists. Spare places stay hidden.</summary>
    protected static void ShowPool(List<Transform> places, ShopSlotItemDBEntity pool, List<int> quantities)
    {
        foreach (var (index, place) in places.Take(pool.ListOfInt.Count).Index())
            AddCell(place, "SingleShopEventItemGroupSubItemVerF").SetNInOneData(pool, 0, index, quantities);
    }

    protected void ShowOthers(IEnumerable<ShopSlotItemDBEntity> items) =>
        others.Fill(otherPattern, [.. items.OrderByDescending(ShopSlotItemDBEntity.GetSortValue)], static (cell, item) => cell.SetData(item, order: 1));

    private static SingleShopEventItemGroupSubItem AddCell(Transform place, string template)
    {
        place.Object.Active = true;
        return SceneObject.Instantiate(StaticDataGetter.LoadUISingleObject(template)!, place).GetComponent<SingleShopEventItemGroupSubItem>()!;
    }
}
