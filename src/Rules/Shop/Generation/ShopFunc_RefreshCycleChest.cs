namespace ZarnGame;

/// <summary>Builds all slots anew, within the instance's own dates.</summary>
public sealed class ShopFunc_RefreshCycleChest : ShopFunc_ExcelBase
{
    protected override ShopMainDBEntity CreateTarget()
    {
        var shop = ContinueMain();
        shop.slotTable.Clear();
        return AddMissingSlots(shop);
    }
}
