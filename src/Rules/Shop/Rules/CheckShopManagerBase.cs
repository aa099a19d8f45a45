namespace ZarnGame;

/// <summary>Asks the rules whether any shop would change, and changes nothing.</summary>
public abstract class CheckShopManagerBase
{
    protected readonly Dictionary<EShopType, ShopRuleBase> checkTable = [];

    /// <summary>The most urgent decision of all shops.</summary>
    public EShopResultType CheckAll(PlayerData player, RefreshResourceType resource) =>
        ShopMainExcelManager.Instance.GetList().Select(row => Check(player, row, resource)).DefaultIfEmpty(EShopResultType.DoNothing).Min();

    /// <summary>The decision for the first daily shop that is due anyway; never <see cref="EShopResultType.RefreshByAd"/>.</summary>
    public EShopResultType CheckDaily(PlayerData player) =>
        (ShopMainExcelManager.Instance.GetDailyRefreshShopMainExcelList() ?? [])
            .Select(row => Check(player, row, RefreshResourceType.Default))
            .FirstOrDefault(static decision => decision != EShopResultType.DoNothing, EShopResultType.DoNothing);

    private EShopResultType Check(PlayerData player, ShopMainExcelEntity row, RefreshResourceType resource) =>
        checkTable.GetValueOrDefault(row.shopType)?.Check(player, ShopProcessData.GetStart_ShopProcessData(player, row), resource) ?? EShopResultType.DoNothing;
}
