namespace ZarnGame;

/// <summary>The client's side of a refresh, and the checks behind the shop's red hints.</summary>
public partial class RefreshShopItemGOP(RefreshResourceType resource) : GameOPBase
{
    public RefreshWithAdRecordDBEntity? newrecord { get; private set; }

    public static GameOPResultCode CheckToShowRedHint(PlayerData playerData) =>
        Hint(playerData, static shop => shop is { shopType: EShopType.DailyRefresh, isSeen: false });

    public static GameOPResultCode CheckSub_ToShowRedHint(PlayerData playerData) =>
        Hint(playerData, static shop => shop.shopType == EShopType.DailyRefresh
            && shop.slotTable.Values.Any(static slot => slot is { isClosed: false, HasSeen: false }));

    /// <summary>Only shops that are shown count: the player couldn't clear the hint of any other.</summary>
    public static GameOPResultCode CheckToShowNewEventHint(PlayerData playerData) => Hint(playerData, shop =>
        shop is { isSeen: false, sequnce: >= 0, isInShowedTime: true }
        && shop.shopType is not (EShopType.DailyRefresh or EShopType.RegularCash or EShopType.RegularChest or EShopType.RegularDiamond
            or EShopType.DailyEmoji or EShopType.DailyProtrait)
        && playerData.CheckShowShopMain(shop));

    /// <summary>Each shop's first slot that has a running discount or newcomer bonus, and that the player can buy.</summary>
    public static List<(ShopMainDBEntity Shop, ShopSlotDBEntity Slot)> GetShopSlotsThatIsOnSale(PlayerData playerData)
    {
        return
        [
            .. from shop in playerData.shopRefreshTable?.Values.ToList() ?? []
               from slot in shop.slotTable.Values.Where(slot => IsOnSale(slot) && new BuyShopItemGOP(slot, shop.shopId).check(playerData).IsGeneralSuccsess())
                   .Take(1)
               select (shop, slot),
        ];

        static bool IsOnSale(ShopSlotDBEntity slot) => slot.DiscountedProduct != null || slot.IsNewbieBonusRunning;
    }

    public override GameOPResultCode check(PlayerData playerData)
    {
        var rules = new ClientCheckShopManager();
        var decision = resource == RefreshResourceType.Ad ? rules.CheckDaily(playerData) : rules.CheckAll(playerData, RefreshResourceType.Default);
        return decision == EShopResultType.DoNothing ? GameOPResultCode.ShopNotNeedToRefresh : GameOPResultCode.Success;
    }

    /// <summary>For a refresh that the server has made, whether or not the client's rules found one due.</summary>
    public void ExecuteWithoutCheck(PlayerData playerData) => Apply(playerData);

    public void AdRecord(PlayerData playerData)
    {
        newrecord = new() { PlayerKey = KeyOf(playerData), recordTime = TimeControl.GetNowTime(), refreshType = AdRefreshType.ShopRefresh };
        playerData.AdRefreshShopCount++;
    }

    protected override void Apply(PlayerData playerData)
    {
        new ClientShopManager().RenewRegularShops(playerData);
        if (resource == RefreshResourceType.Ad) AdRecord(playerData);
    }

    private static GameOPResultCode Hint(PlayerData playerData, Func<ShopMainDBEntity, bool> wantsHint) =>
        playerData.shopRefreshTable?.Values.Any(wantsHint) == true ? GameOPResultCode.Success : GameOPResultCode.ShopNotNeedToRefresh;
}
