namespace ZarnGame.Client;

/// <summary>A chest that is advertised by its own picture and its number of cards.</summary>
public class ShopItemContent_SVIPChest : ShopItemContent_Chest
{
    protected override string? Show(ShopSlotItemDBEntity item)
    {
        var name = base.Show(item);
        if (ChestMainExcelManager.Instance.GetDataByID(item.itemName) is { ChestSlotImg: not "" } chest)
            AsyncDataGetter.LoadSprite(chest.ChestSlotImg, RewardWidgets.Into(picture));
        return name;
    }
}
