namespace ZarnGame;

public partial class PlayerData
{
    private const string HomelandFeature = "homeland";
    private const string PartyFeature = "party";
    private const string MonthlyBigDiamond = "MonthlyBigDiamond";

    /// <summary>A shop in the server's table takes precedence over a locally generated one.</summary>
    public ShopMainDBEntity? GetShopByShopId(string? shopId) =>
        shopId == null ? null : shopRefreshTable?.GetValueOrDefault(shopId) ?? shopRegularTable?.GetValueOrDefault(shopId);

    /// <summary>Replaces an existing shop; an unknown one is ignored.</summary>
    public void UpdateShopMain(ShopMainDBEntity? shop)
    {
        if (shop == null) return;
        if (shopRefreshTable?.ContainsKey(shop.shopId) == true) shopRefreshTable[shop.shopId] = shop;
        if (shopRegularTable?.ContainsKey(shop.shopId) == true) shopRegularTable[shop.shopId] = shop;
    }

    /// <summary>Merges changed shops. A new instance of the daily shop also renews the player's refreshes.</summary>
    /// <param name="shops">A <c>null</c> value removes the shop; so does an empty record, which is how <c>null</c> travels.</param>
    public void UpdateRefreshShop(Dictionary<string, ShopMainDBEntity?>? shops)
    {
        if (shops is not { Count: > 0 }) return;
        shopRefreshTable ??= [];
        foreach (var (id, shop) in shops)
        {
            if (shop?.shopType == EShopType.DailyRefresh && shop.startDate != shopRefreshTable.GetValueOrDefault(id)?.startDate) AdRefreshShopCount = 0;
            if (shop is null or { shopId: "" }) shopRefreshTable.Remove(id);
            else shopRefreshTable[id] = shop;
        }
    }

    /// <summary>Returns a shared dictionary that the next call overwrites.</summary>
    public Dictionary<string, ShopMainDBEntity> GetAllShowedShopData()
    {
        _allShopMainDataTableTemp.Clear();
        AddShops(_allShopMainDataTableTemp, CheckShowShopMain);
        return _allShopMainDataTableTemp;
    }

    public Dictionary<string, ShopMainDBEntity> GetAllShowedGuildRelatedShopData()
    {
        var shops = new Dictionary<string, ShopMainDBEntity>();
        if (playerUnion is { hasUnionData: true }) AddShops(shops, static shop => shop.shopType == EShopType.GuildShare);
        return shops;
    }

    /// <summary>The offer for reaching that arena, as long as something of it can be bought.</summary>
    public ShopMainDBEntity? GetArenaLevelUpShopMain(int arenaLevel) => shopRefreshTable?.Values.FirstOrDefault(shop =>
        shop is { shopType: EShopType.ArenaUp, isInShowedTime: true } && shop.GetExcel()?.intParam == arenaLevel
        && shop.slotTable.Values.Any(static slot => slot.AbleToBuy));

    public bool CheckShowShopMain(ShopMainDBEntity shop) => shop.shopType switch
    {
        EShopType.Event or EShopType.DiceSkin => shop.AbleToBuy && IsBackPackOpen(),
        EShopType.RegularPlayerItem => IsBackPackOpen(),
        EShopType.RookieGift or EShopType.CharacterSkin => shop.AbleToBuy,
        EShopType.MonthlyRestrict => shop.shopId != MonthlyBigDiamond || IsTripleDiamondOver(),
        EShopType.SelfReceiveReward => !shop.slotTable.Values.Any(HasReceivedAllOf),
        EShopType.GuildShare => playerUnion is { hasUnionData: true },
        EShopType.Gacha or EShopType.RegularGachaTicket => IsGachaOpen() && shop.AbleToBuy,
        EShopType.MultiplayerGacha or EShopType.MultiplayerGachaTicket => IsPartyOpen() && shop.AbleToBuy,
        _ => true,
    };

    private void AddShops(Dictionary<string, ShopMainDBEntity> shops, Func<ShopMainDBEntity, bool> isShown)
    {
        foreach (var (id, shop) in (shopRefreshTable ?? []).Concat(shopRegularTable ?? []))
            if (shop.sequnce >= 0 && !shops.ContainsKey(id) && isShown(shop)) shops[id] = shop;
    }

    /// <summary>The monthly offer waits until the first one has been over for a while.</summary>
    private bool IsTripleDiamondOver() =>
        playerFlag?.GetValueOrDefault(Definitions.TRIPLE_DIAMOND_FLAG) is { } offer
        && (TimeControl.GetNowTime() - offer.lastUpdateTime).TotalHours > Definitions.TRIPLE_DIAMOND_AND_MONTH_DIANOD_INTERVAL_HOURS;

    private bool HasReceivedAllOf(ShopSlotDBEntity slot) =>
        slot.excel?.slotSpecialUIType == EShopSlotSpecialUIType.ShopSlot_EloGrowingUp
        && slot.itemList is [var item, ..]
        && Enum.TryParse<EMissionChainType>(item.itemName, out var type)
        && missionChain?.GetValueOrDefault(type) is { } chain
        && chain.NextReceiveProgressIndex >= (MissionChainExcelManager.Instance.GetListOfEntityByType(type)?.Count ?? 0);

    private bool IsGachaOpen() =>
        SystemConstraintExcelManager.Instance.GetDataByID(HomelandFeature) is not { disableMethod: ESystemConstraint_DisableMethod.Inactive }
        && HasFlag("TutorialFreeGacha");

    public bool IsPartyOpen() =>
        SystemConstraintExcelManager.Instance.GetDataByID(PartyFeature)?.CheckIfPlayerQualified(this) == true
        && TimeControl.GetNowTime() < ffaMainData?.finishEventTime;
}
