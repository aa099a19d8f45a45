namespace ZarnGame;

/// <summary>Starts a bonus on every slot of one shop. For a player without that shop it only records its flag.</summary>
public abstract class ShopBonusStepBase(string flagName, string shopId) : TutorialCheatGOPBase(flagName, addSkipFlag: true)
{
    protected const string DiamondShop = "RegularDiamond01";

    protected sealed override void Take(PlayerData playerData)
    {
        if (playerData.shopRefreshTable?.GetValueOrDefault(shopId) is not { } shop) return;
        foreach (var slot in shop.slotTable.Values)
        {
            if (ShopSlotContentExcelManager.Instance.GetCertainSlotExcelByFullID(shopId, slot.excelGroupId) is { } row) EditShopSlotState(slot, row);
        }
    }

    /// <summary>A discount for a limited time, unless overridden.</summary>
    protected virtual void EditShopSlotState(ShopSlotDBEntity slot, ShopSlotContentExcelEntity row)
    {
        slot.timeLimitDiscountEndTime = TimeControl.GetNowTime().AddSeconds(row.timeLimitBonusDuration);
        slot.timeLimitPaymentStrParam = row.timeLimitPriceID;
    }
}
