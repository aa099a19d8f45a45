namespace ZarnGame;

/// <summary>Draws the slots again that have a limit and aren't sold out.</summary>
public sealed class ShopFunc_RefreshByAd : ShopFunc_ExcelBase
{
    protected override ShopMainDBEntity CreateTarget()
    {
        var shop = ContinueMain();
        var unsold = shop.slotTable.Where(static slot => slot.Value.boughtCount < slot.Value.buyAbleCount).Select(static slot => slot.Key).ToHashSet();
        foreach (var row in TodaysRows)
        {
            if (!unsold.Contains(row.slotIndex) || CreateSlot(row) is not { } slot) continue;
            shop.slotTable[row.slotIndex] = slot;
            unsold.Remove(row.slotIndex);
        }
        return shop;
    }
}
