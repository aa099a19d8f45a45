namespace ZarnGame;

/// <summary>The player may also have the unsold slots drawn again.</summary>
public class DailyRefresh_ShopRule : ShopExcel_ShopRule
{
    public DailyRefresh_ShopRule() => funcHandlerTable[EShopResultType.RefreshByAd] = new ShopFunc_RefreshByAd();
}
