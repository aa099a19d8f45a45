namespace ZarnGame;

/// <summary>Draws the slots again that have a limit and aren't sold out.</summary>
public sealed class ShopFunc_RefreshByAd : ShopFunc_ExcelBase
{
    protected override ShopMainDBEntity CreateTarget()
    {
        var shop = ContinueMain();
        var unsold = shop.slotTable.Where(static slot => slot.Value.boughtCount < slot.Value.buyAbleCount).ToDictionary();
        foreach (var index in unsold.Keys) shop.slotTable.Remove(index);
        AddSlots(shop, TodaysRows.Where(row => unsold.ContainsKey(row.slotIndex)));
        // What can't be drawn again stays.
        foreach (var (index, slot) in unsold) shop.slotTable.TryAdd(index, slot);
        return shop;
    }
}
