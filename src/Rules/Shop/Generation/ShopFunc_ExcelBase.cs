namespace ZarnGame;

/// <summary>Builds a shop from the tables: chooses today's slots, draws and names their items, and prices them.</summary>
public abstract class ShopFunc_ExcelBase : ShopFunctionBase
{
    private const string NoId = "-1";

    private PlayerData playerData = null!;
    private ShopGetCardFunction? getCardFunc;
    private ShopGetEmojiFunction? getEmojiFunc;
    private ShopGetProtraitFunction? getProtraitFunc;

    protected ShopProcessData shopData { get; private set; } = null!;

    protected List<ShopSlotContentExcelEntity> TodaysRows => ShopSlotContentExcelManager.Instance.GetTodaysSlots(shopData.excel!.shopId, playerData);

    /// <summary>Draws a row by weight and removes it from the pool; <c>null</c> if no row has a chance.</summary>
    public static ShopGroupExcelEntity? TakeByChance(List<ShopGroupExcelEntity> pool, SeededRandom random)
    {
        var draw = random.Next(pool.Sum(static row => row.chance));
        var taken = pool.Find(row => (draw -= row.chance) < 0);
        if (taken != null) pool.Remove(taken);
        return taken;
    }

    /// <summary>A slot has one item that costs something, or none if it may be free.</summary>
    /// <returns>False if the tables have no price for it. Then it stays as it is.</returns>
    public static bool FillPriceToSlot(ShopSlotDBEntity slotData, PlayerData playerData)
    {
        var items = slotData.itemList.ConvertAll(static item => ShopItemExcelManager.Instance.GetDataByID(item.itemId));
        if (items.Exists(static item => PriceOf(item) == null)) return false;
        var priced = items.FindAll(static item => PriceOf(item)!.paymentType != EShopPayment.Free);
        if (priced.Count > 1 || (priced.Count == 0 && !slotData.excel!.allowFree)) return false;
        slotData.SetPrice(priced.Count == 1 ? priced[0] : items[^1], playerData);
        return true;

        static ShopPriceExcelEntity? PriceOf(ShopItemExcelEntity? item) => ShopPriceExcelManager.Instance.GetDataByID(item?.priceId ?? "");
    }

    public sealed override void Generate(PlayerData playerData, ShopProcessData data)
    {
        this.playerData = playerData;
        shopData = data;
        try
        {
            data.afterResult = data.excel == null ? null : CreateTarget();
        }
        finally
        {
            // A rule lives as long as the program, and must not keep the last account that it served.
            this.playerData = null!;
            shopData = null!;
            getCardFunc = null;
            getEmojiFunc = null;
            getProtraitFunc = null;
        }
    }

    protected abstract ShopMainDBEntity CreateTarget();

    protected ShopMainDBEntity CreateMain() => shopData.afterResult =
        new(shopData.excel!) { startDate = shopData.prevStartTime, endDate = shopData.targetEndTime, playerKey = playerData.playerDBEntity!.PlayerKey };

    /// <summary>
    /// The same instance once more: it keeps its key, dates and count of purchases, and shares with the old record the slots that are still sold.
    /// </summary>
    protected ShopMainDBEntity ContinueMain()
    {
        var (shop, before) = (CreateMain(), shopData.beforeResult!);
        shop.shopKey = before.shopKey;
        shop.totalBoughtCount = before.totalBoughtCount;
        shop.isSeen = before.isSeen;
        shop.startDate = before.startDate;
        shop.endDate = before.endDate;
        shop.slotTable = before.slotTable.Where(static slot => !slot.Value.IsDiscontinued).ToDictionary();
        return shop;
    }

    /// <summary>Fills the indexes that the shop lacks. Rows with the same index are alternatives: the first one that can be built wins.</summary>
    protected ShopMainDBEntity AddMissingSlots(ShopMainDBEntity shop)
    {
        AddSlots(shop, TodaysRows);
        if (shopData.excel!.giftExcelId.Length > 0) new GiftGenerator(playerData, shop).AddMissingSlots();
        return shop;
    }

    protected void AddSlots(ShopMainDBEntity shop, IEnumerable<ShopSlotContentExcelEntity> rows)
    {
        foreach (var row in rows)
        {
            if (!shop.slotTable.ContainsKey(row.slotIndex) && CreateSlot(row) is { } slot) shop.slotTable[row.slotIndex] = slot;
        }
    }

    /// <summary><c>null</c> if the slot can't be priced, or no card, emoji or photo was found for one of its items.</summary>
    private ShopSlotDBEntity? CreateSlot(ShopSlotContentExcelEntity slotExcel)
    {
        var slot = new ShopSlotDBEntity(slotExcel) { itemList = GetRandomItemsDB(slotExcel) };
        var isUnnamed = slot.itemList.Exists(static item => item is { itemName: NoId } or { rewardType: EShopItemType.RandomEmoji, itemName: "" });
        return slot.itemList.Count > 0 && !isUnnamed && FillPriceToSlot(slot, playerData) ? slot : null;
    }

    private List<ShopSlotItemDBEntity> GetRandomItemsDB(ShopSlotContentExcelEntity slotExcel)
    {
        var pool = ShopGroupExcelManager.Instance.getLegalDataByGroupIdAndPlayerData(slotExcel.groupId, playerData.playerDBEntity!);
        if (slotExcel.itemAmount >= pool.Count) return TransformToItemDBList(pool);
        return TransformToItemDBList(
            [.. Enumerable.Range(0, slotExcel.itemAmount).Select(_ => TakeByChance(pool, RandomGenerator.Instance)).OfType<ShopGroupExcelEntity>()]);
    }

    private List<ShopSlotItemDBEntity> TransformToItemDBList(List<ShopGroupExcelEntity> excels) => excels.ConvertAll(member =>
    {
        var row = ShopItemExcelManager.Instance.GetDataByID(member.itemId)!;
        return new ShopSlotItemDBEntity(row, playerData.playerDBEntity) { itemName = DrawName(row) };
    });

    private string DrawName(ShopItemExcelEntity row) => row.itemType switch
    {
        EShopItemType.Card => $"{(getCardFunc ??= new(playerData, shopData.afterResult)).GetCardId(row)}",
        EShopItemType.RandomEmoji => (getEmojiFunc ??= new(playerData, shopData.afterResult!)).GetEmojiId(),
        EShopItemType.RandomProfilePhoto => $"{(getProtraitFunc ??= new(playerData, shopData.afterResult!)).GetProtraitNextId()}",
        _ => row.itemName,
    };
}
