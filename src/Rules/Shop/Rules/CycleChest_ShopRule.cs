namespace ZarnGame;

/// <summary>Rebuilds the slots whenever one no longer applies, which is how each purchase brings the next chest of the cycle.</summary>
public class CycleChest_ShopRule : ShopRuleBase
{
    public CycleChest_ShopRule()
    {
        funcHandlerTable[EShopResultType.CreateNew] = new ShopFunc_CreateFromExcel();
        funcHandlerTable[EShopResultType.RefreshItem] = new ShopFunc_RefreshCycleChest();
    }

    public override EShopResultType Check(PlayerData playerData, ShopProcessData data, RefreshResourceType resource)
    {
        if (data.beforeResult is not { } before)
            return data.ReadWindow() && GetSlotList(data.excel!.shopId, playerData).Count > 0 ? EShopResultType.CreateNew : EShopResultType.DoNothing;
        if (TimeControl.GetNowTime() < before.startDate || before.hasEnded) return EShopResultType.DeleteExist;
        var isOutdated = before.slotTable.Count == 0 || before.slotTable.Values.Any(slot => slot.excel?.IsShopAvailableForPlayer(playerData) != true);
        return isOutdated ? EShopResultType.RefreshItem : EShopResultType.DoNothing;
    }
}
