/*
 * Turns today's slot rows into slots with drawn items, card names and a price. GenerateSlots,
 * GetAddingSlots and GetUpdatedSlots differ in the rows they want and share Generate, which calls
 * GenerateSingleSlot for each row. That one gets its items from DrawNamedItems, which draws them
 * first and then names the cards. One set of names is passed through all these steps and grows
 * with each card, so the order of the rows affects the result.
 */
namespace ZarnGame;

/// <summary>Fills regular shops without the rule engine. Its draw refills an exhausted group, and it avoids the cards that a shop has already.</summary>
public static class Regular_ShopGenerator
{
    /// <summary>
    /// Stands in for a card's name when no card fits the player. RefreshShopItemGOP compares with
    /// it to close the cell, so both have to use this constant.
    /// </summary>
    public const string itemNotFound = "itemNotFound";

    public static ShopMainDBEntity? GenerateSingleShop(ShopMainExcelEntity? excel) => excel == null ? null : new(excel);

    /// <summary>All of today's slots, by index.</summary>
    public static Dictionary<int, ShopSlotDBEntity> GenerateSlots(PlayerData playerData, ShopMainExcelEntity excel) =>
        Generate(playerData, excel, [], static _ => true);

    /// <summary>Today's slots that the player's shop lacks; <c>null</c> if they don't have the shop.</summary>
    public static Dictionary<int, ShopSlotDBEntity>? GetAddingSlots(PlayerData playerData, ShopMainExcelEntity? excel) =>
        playerData.GetShopByShopId(excel?.shopId) is { } shop
            ? Generate(playerData, excel!, NamesIn(shop), row => !shop.slotTable.ContainsKey(row.slotIndex))
            : null;

    /// <summary>Replacements for the slots whose constraints ask for an update; <c>null</c> if the player doesn't have the shop.</summary>
    public static Dictionary<int, ShopSlotDBEntity>? GetUpdatedSlots(PlayerData playerData, ShopMainExcelEntity? excel) =>
        playerData.GetShopByShopId(excel?.shopId) is { } shop
            ? Generate(playerData, excel!, NamesIn(shop), row => shop.slotTable.ContainsKey(row.slotIndex) && row.NeededToUpdate(playerData.playerDBEntity!))
            : null;

    /// <summary><c>null</c> if no items can be drawn. The last item that costs something sets the price.</summary>
    public static ShopSlotDBEntity? GenerateSingleSlot(PlayerData playerData, ShopSlotContentExcelEntity slotExcel, HashSet<string> existedName)
    {
        var player = playerData.playerDBEntity!;
        // An empty draw ends here, so the first item exists for the price below.
        if (DrawNamedItems(slotExcel, player, existedName) is not [var first, ..] items) return null;
        var slot = new ShopSlotDBEntity(slotExcel) { itemList = items.ConvertAll(item => new ShopSlotItemDBEntity(item, player)) };
        // An item whose price row is unknown counts as free here. For a free item, one for 100 and
        // another free one, the second sets the price; if all are free, the first item does.
        var priced = items.FindLast(static item => ShopPriceExcelManager.Instance.GetDataByID(item.priceId) is { paymentType: not EShopPayment.Free });
        slot.SetPrice(priced ?? first, playerData);
        return slot;
    }

    public static List<ShopItemExcelEntity> DrawNamedItems(ShopSlotContentExcelEntity row, PlayerDBEntity player, HashSet<string> existedName)
    {
        var group = ShopGroupExcelManager.Instance.getLegalDataByGroupIdAndPlayerData(row.groupId, player);
        // A failed draw becomes an empty list, so callers test for no items instead of null.
        var items = GetRandomItems(group, row.itemAmount, row.slotIndex, row.purchaseTime, RandomGenerator.Instance) ?? [];
        GenerateItemNames(items, player, RandomGenerator.Instance, existedName);
        return items;
    }

    /// <summary>Clones of the drawn items' rows; <c>null</c> unless all draws succeed.</summary>
    public static List<ShopItemExcelEntity>? GetRandomItems(
        List<ShopGroupExcelEntity> groupExcel, int amount, int slotIndex, int purchaseTime, SeededRandom rand)
    {
        // A copy of the group that the draws use up, so the caller's list stays whole for
        // refilling.
        List<ShopGroupExcelEntity> pool = [];
        List<ShopItemExcelEntity> items = [];
        while (items.Count < amount)
        {
            // Rows repeat only after the whole group has been drawn. With 3 rows and an amount of
            // 5, the first three draws take each row once, and the other two come from a refilled
            // pool.
            if (pool.Count == 0) pool.AddRange(groupExcel);
            // One failed draw or unknown item id discards the items drawn so far. The clone
            // matters because the lines below write to the item, which would otherwise change the
            // table's own row for everyone.
            if (ShopFunc_ExcelBase.TakeByChance(pool, rand) is not { } drawn
                || ShopItemExcelManager.Instance.GetDataByID(drawn.itemId)?.Clone() is not { } item) return null;
            item.slotIndex = slotIndex;
            item.purchaseTimeLeft = purchaseTime;
            item.groupId = drawn.groupId;
            items.Add(item);
        }
        return items;
    }

    public static void GenerateItemNames(List<ShopItemExcelEntity> items, PlayerDBEntity player, SeededRandom rand, HashSet<string> existedName)
    {
        // Only cards get a new name. Each is added to the set before the next is drawn, so that
        // cards within one slot differ too while unused ones remain.
        foreach (var item in items.Where(static item => item.itemType == EShopItemType.Card))
            existedName.Add(item.itemName = GenerateSingleItemNameByConstrain(item, player, rand, existedName));
    }

    /// <summary>
    /// No card list at all keeps the row's own name, while an empty list means that no card fits.
    /// Otherwise the name is a card's id as text.
    /// </summary>
    public static string GenerateSingleItemNameByConstrain(ShopItemExcelEntity item, PlayerDBEntity player, SeededRandom rand, HashSet<string> existedCardId) =>
        item.GetArenaCards(player) switch
        {
            null => item.itemName,
            [] => itemNotFound,
            var cards => GenerateRandomCardName([.. cards.Select(static id => $"{id}")], rand, existedCardId),
        };

    public static string GenerateRandomCardName(List<string> candidates, SeededRandom rand, HashSet<string> existedCardId)
    {
        // Prefers unused cards but repeats one rather than fail. With candidates 1, 2 and 3 and 2
        // and 3 taken, it gives 1; with all taken, any of the three. The list must not be empty,
        // which the caller sees to.
        var names = candidates.FindAll(name => !existedCardId.Contains(name)) is { Count: > 0 } unused ? unused : candidates;
        return names[rand.Next(names.Count)];
    }

    /// <summary>
    /// Collects the names of all items in the shop, not just cards, and includes slots that are
    /// about to be replaced, so a replacement avoids the card it replaces.
    /// </summary>
    private static HashSet<string> NamesIn(ShopMainDBEntity shop) =>
        [.. shop.slotTable.Values.SelectMany(static slot => slot.itemList, static (_, item) => item.itemName)];

    private static Dictionary<int, ShopSlotDBEntity> Generate(
        PlayerData playerData, ShopMainExcelEntity excel, HashSet<string> names, Predicate<ShopSlotContentExcelEntity> isWanted)
    {
        Dictionary<int, ShopSlotDBEntity> slots = [];
        foreach (var row in ShopSlotContentExcelManager.Instance.GetTodaysSlots(excel.shopId, playerData).FindAll(isWanted))
        {
            // If rows share an index, the first that yields items wins, and later ones aren't
            // drawn. An index for which no row yields items is left out of the result.
            if (!slots.ContainsKey(row.slotIndex) && GenerateSingleSlot(playerData, row, names) is { } slot) slots[row.slotIndex] = slot;
        }
        return slots;
    }
}
