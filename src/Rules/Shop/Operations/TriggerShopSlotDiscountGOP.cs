namespace ZarnGame;

/// <summary>Starts the time-limited price of a package's slots. A discount runs once: a second request doesn't extend it.</summary>
public class TriggerShopSlotDiscountGOP(string packageName) : GameOPBase
{
    public override GameOPResultCode check(PlayerData playerData) =>
        playerData.shopRefreshTable?.GetValueOrDefault(packageName) is { slotTable.Count: > 0 } ? GameOPResultCode.Success : GameOPResultCode.NoShopItemToGet;

    protected override void Apply(PlayerData playerData)
    {
        foreach (var slot in playerData.shopRefreshTable![packageName].slotTable.Values)
        {
            if (slot.excel is not { timeLimitBonusDuration: > 0 } row || slot.timeLimitDiscountEndTime != default) continue;
            slot.timeLimitDiscountEndTime = TimeControl.GetNowTime().AddSeconds(row.timeLimitBonusDuration);
            slot.timeLimitPaymentStrParam = row.timeLimitPriceID;
        }
    }
}
