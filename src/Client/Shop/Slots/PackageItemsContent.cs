/*
 * Sorts a package's items by their sort value, highest first, and fills cells made from the
 * pattern with up to three of them, marking those that the player owns.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The first three items of a package, side by side.</summary>
public class PackageItemsContent : PackageContentBase
{
    [Part] private SingleShopEventItemGroupSubItem pattern = null!;

    [NotCopied] private readonly List<SingleShopEventItemGroupSubItem> cells = [];

    public override void Init(ShopSlotDBEntity slot) => cells.Fill(
        pattern, [.. slot.itemList.OrderByDescending(ShopSlotItemDBEntity.GetSortValue).Take(3)], static (cell, item) =>
        {
            cell.SetData(item, order: 1);
            CardLooks.Show(cell.ownedMark, item.IsOwnedBy(Player));
        });
}
