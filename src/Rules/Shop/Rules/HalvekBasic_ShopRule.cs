/*
 * Keeps a shop in step with the time window of its row. Check compares that window with the
 * player's present shop, and the inherited Generate runs the handler registered for the decision.
 */
namespace ZarnGame;

/// <summary>One instance for each window of the shop's row, which gains slots as the player's levels change.</summary>
public class HalvekBasic_ShopRule : ShopRuleBase
{
    public HalvekBasic_ShopRule()
    {
        funcHandlerTable[EShopResultType.CreateNew] = new ShopFunc_CreateFromExcel();
        funcHandlerTable[EShopResultType.RefreshItem] = new ShopFunc_RefreshFromExcel();
    }

    public override EShopResultType Check(PlayerData playerData, ShopProcessData data, RefreshResourceType resource)
    {
        // ReadWindow has to come first: it fills the times compared below, and its success means
        // that excel isn't null.
        if (!data.ReadWindow() || !CheckSlotContentLegal(data.excel!.shopId, playerData))
            return data.beforeResult == null ? EShopResultType.DoNothing : EShopResultType.DeleteExist;
        if (data.beforeResult is not { } before || before.startDate != data.prevStartTime || before.endDate != data.targetEndTime)
            return EShopResultType.CreateNew;
        if (ClientShopGenerateManager.CheckArenaLvOrPlayerLvHasChanged(playerData)) return EShopResultType.RefreshItem;
        // RefreshByAd has no handler here; DailyRefresh_ShopRule adds one.
        return resource == RefreshResourceType.Ad && data.excel.shopType == EShopType.DailyRefresh ? EShopResultType.RefreshByAd : EShopResultType.DoNothing;
    }

    protected virtual bool CheckSlotContentLegal(string shopId, PlayerData playerData) => true;
}
