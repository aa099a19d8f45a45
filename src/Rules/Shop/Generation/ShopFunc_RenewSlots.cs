namespace ZarnGame;

/// <summary>
/// Sells the slots that the shop has as the tables describe them by now. Purchases stay counted, and a slot that can't be built any more, for
/// instance because its price is missing, stays as it was.
/// </summary>
public sealed class ShopFunc_RenewSlots : ShopFunc_ExcelBase
{
    protected override ShopMainDBEntity CreateTarget()
    {
        var shop = ContinueMain();
        foreach (var slot in shop.slotTable.Values)
        {
            if (slot.excel is not { } row || CreateSlot(row, slot) is not { } current) continue;
            current.firstBonusAvalible &= slot.boughtCount == 0;
            current.newbieBonusAvalible = slot.newbieBonusAvalible;
            current.itemList.ForEach(item => item.slotKey = slot.slotKey);
            slot.AbsorbData(current);
            slot.buyAbleCount = current.buyAbleCount;
            slot.discountValue = current.discountValue;
            // The discount for owned parts was taken off the former price. OwnedPartsDiscount works it out again.
            if (slot.timeLimitDiscountEndTime == shop.endDate) slot.timeLimitDiscountEndTime = default;
        }
        return shop;
    }
}
