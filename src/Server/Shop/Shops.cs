namespace ZarnGame.Server;

/// <summary>Keeps the shops of an account up to date: at each login, and when its client asks. Computer accounts have none.</summary>
public sealed class Shops : ServerService, ILoginHook
{
    private const int Hidden = -1;

    private readonly ServerShopManager rules = new();

    public void OnLoggedIn(Account account)
    {
        RenewPrices(account.Data);
        Refresh(account);
    }

    /// <summary>Runs the rules of all shops.</summary>
    /// <returns>The changed shops, in the form that <see cref="PlayerData.UpdateRefreshShop"/> takes.</returns>
    public Dictionary<string, ShopMainDBEntity> Refresh(Account account)
    {
        var (data, player) = (account.Data, account.Player);
        var isNewArena = player.LastRefreshArenaLv != player.ArenaLV;
        var dailyBefore = DailyKeys();
        var changes = Renew(account, RefreshResourceType.Default);
        foreach (var (id, _) in (data.shopRefreshTable ?? []).Where(static shop => shop.Value.ShopMainExcel == null).ToList())
            Store(account, id, null, changes);
        if (isNewArena || !dailyBefore.SequenceEqual(DailyKeys())) FeaturedCards.RenewAll(data);
        OwnedPartsDiscount.Apply(data);
        player.LastShopItemRefreshTime = Now;
        player.LastRefreshArenaLv = player.ArenaLV;
        player.LastRefreshedPlayerLv = player.AccountLevel;
        return changes;

        List<int> DailyKeys() =>
            [.. (data.shopRefreshTable ?? []).Values.Where(static shop => shop.shopType == EShopType.DailyRefresh).Select(static shop => shop.shopKey)];
    }

    /// <summary>Runs the rules of the shops of one type, or of all, and returns the changed shops.</summary>
    public Dictionary<string, ShopMainDBEntity> Renew(Account account, RefreshResourceType resource, EShopType? only = null)
    {
        Dictionary<string, ShopMainDBEntity> changes = [];
        foreach (var row in ShopMainExcelManager.Instance.GetList().Where(row => only == null || row.shopType == only))
        {
            // The rule of a cycle deletes the old window's instance first, and creates the next one only when it is asked again.
            if (Run(row) == EShopResultType.DeleteExist) Run(row);
        }
        return changes;

        EShopResultType Run(ShopMainExcelEntity row)
        {
            var result = rules.GenerateOne(account.Data, row, resource)!;
            if (result.shopType == EShopResultType.DoNothing && HasOtherSlotsNow(account.Data, row))
            {
                new ShopFunc_RefreshFromExcel().Generate(account.Data, result);
                result.shopType = EShopResultType.RefreshItem;
            }
            if (result.shopType != EShopResultType.DoNothing) Store(account, row.shopId, result.afterResult, changes);
            return result.shopType;
        }
    }

    /// <summary>Builds an offer that begins now, without adding it to the account; <c>null</c> if it has nothing for the player.</summary>
    public ShopMainDBEntity? CreateOffer(PlayerData data, ShopMainExcelEntity row, TimeSpan duration)
    {
        var process = new ShopProcessData { excel = row, prevStartTime = Now, targetEndTime = Now + duration };
        new ShopFunc_CreateFromExcel().Generate(data, process);
        return process.afterResult is { slotTable.Count: > 0 } offer ? GiveKeys(offer) : null;
    }

    /// <summary>
    /// Brings changed prices and amounts to the slots of shops that no new window replaces. Offers have an end of their own, and keep what they promised.
    /// </summary>
    private static void RenewPrices(PlayerData data)
    {
        foreach (var shop in (data.shopRefreshTable ?? []).Values)
        {
            if (shop.ShopMainExcel is not { isLooping: false } row || shop.endDate != row.endDate) continue;
            foreach (var slot in shop.slotTable.Values.Where(static slot => slot.excel != null && slot.itemList.TrueForAll(HasSameGoods)))
            {
                if (!ShopFunc_ExcelBase.FillPriceToSlot(slot, data)) continue;
                slot.discountValue = slot.excel!.discountValue;
                slot.itemList.ForEach(item => item.quantity = ShopItemExcelManager.Instance.GetDataByID(item.itemId)!.quantity(data.playerDBEntity));
                // The discount for owned parts was taken off the former price. OwnedPartsDiscount works it out again.
                if (slot.timeLimitDiscountEndTime == shop.endDate) slot.timeLimitDiscountEndTime = default;
            }
        }

        // A row that sells something else by now has another price and amount for it. What was drawn stands in the slot only.
        static bool HasSameGoods(ShopSlotItemDBEntity item) => ShopItemExcelManager.Instance.GetDataByID(item.itemId) is { } row
            && row.itemType == item.rewardType && (row.itemName.Length == 0 || row.itemName == item.itemName);
    }

    /// <summary>The rules don't notice changed tables, nor an arena that the player reached and lost again since the last refresh.</summary>
    private static bool HasOtherSlotsNow(PlayerData data, ShopMainExcelEntity row) =>
        ClientShopGenerateManager.CheckAddingNewSlot(data, row)
        || data.GetShopByShopId(row.shopId)?.slotTable.Values.Any(static slot => slot.IsDiscontinued) == true;

    private void Store(Account account, string id, ShopMainDBEntity? shop, Dictionary<string, ShopMainDBEntity> changes)
    {
        if (shop is { slotTable.Count: 0 }) shop.sequnce = Hidden;
        changes[id] = shop == null ? new() : GiveKeys(shop);
        account.Data.UpdateRefreshShop(new() { [id] = shop });
    }

    private ShopMainDBEntity GiveKeys(ShopMainDBEntity shop)
    {
        if (shop.shopKey == 0) shop.shopKey = NextKey();
        foreach (var slot in shop.slotTable.Values.Where(static slot => slot.slotKey == 0))
        {
            slot.slotKey = NextKey();
            slot.shopMainKey = shop.shopKey;
            slot.itemList.ForEach(item => item.slotKey = slot.slotKey);
        }
        return shop;
    }

    private int NextKey() => checked((int)Get<CounterTable>().Next("shop keys"));
}
