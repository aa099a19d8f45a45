/*
 * Finds the gift row by the slot item's name, draws its icons and keeps the row, so that a click
 * can fill the information popup before opening it.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>An item of a package that every member of the buyer's union receives.</summary>
[NeedsRect]
public class GuildSharedGiftShopItem : Component
{
    [Part] private SharedGiftIcons icons = null!;

    [NotCopied] private UnionSharedGiftExcelEntity? nowGiftExcel;

    public void Init(ShopSlotItemDBEntity slotItem)
    {
        // Null for an unknown name; the icons then stay as they are.
        nowGiftExcel = UnionSharedGiftExcelManager.Instance.GetDataByID(slotItem.itemName);
        if (nowGiftExcel is not null) icons.AssignIcon(nowGiftExcel);
    }

    public void Onclick_ShowGuildGiftInfoPop()
    {
        Screens.GetPopup<GuildSharedGiftItemInfoPanel>().Init(nowGiftExcel);
        Screens.PopupDirectly<GuildSharedGiftItemInfoPanel>();
    }
}
