namespace ZarnGame;

/// <summary>Records the visit of a tab, and marks its shops as seen.</summary>
/// <param name="isForce">1 counts the visit as the day's first.</param>
public class ShopMainIsSeenGOP(string shopGroupId, int isForce) : GameOPBase
{
    public bool firstSeenOfDay { get; private set; }

    public override GameOPResultCode check(PlayerData playerData) =>
        playerData.playerDBEntity == null ? GameOPResultCode.CantFindPlayerError : GameOPResultCode.Success;

    protected override void Apply(PlayerData playerData)
    {
        var now = TimeControl.GetNowTime();
        firstSeenOfDay = isForce == 1 || playerData.lastTimeVisitShopMain.GetValueOrDefault(shopGroupId).Date < now.Date;
        playerData.lastTimeVisitShopMain[shopGroupId] = now;
        foreach (var (id, shop) in playerData.shopRefreshTable ?? [])
            shop.isSeen |= id == shopGroupId || shop.ShopMainExcel?.shopMainGroupId == shopGroupId;
    }
}
