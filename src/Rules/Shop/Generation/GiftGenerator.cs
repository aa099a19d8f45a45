/*
 * Fills the empty slot indexes of a gift shop. AddMissingSlots checks that the gift is available
 * to the player, then passes the row of each free index to CreateSlot. That has CreateItem turn
 * the row's item rules into rewards, sets the payment and may work out a discount value from the
 * rewards' worth in diamonds. Card rules go on to CreateCards, and a group rule leads back into
 * CreateItem with the rule of the current window. A null from any item travels up and leaves the
 * whole slot out, so a slot is never sold with part of its contents.
 */
using static Morvia.Game.Entity.GiftItemRuleType;

namespace ZarnGame;

/// <summary>Builds the slots of a shop that sells a gift, from the gift's item rules.</summary>
public sealed class GiftGenerator(PlayerData playerData, ShopMainDBEntity shop)
{
    /// <summary>
    /// The shop must have its table row: the window, the gift and its slots are all looked up
    /// through it.
    /// </summary>
    private readonly ShopMainExcelEntity shopRow = shop.ShopMainExcel!;
    /// <summary>
    /// One chooser for all items, because it remembers its place in each rarity's shuffled order. A
    /// new one per item would shuffle again and could repeat a card within a slot that the shop
    /// doesn't hold yet.
    /// </summary>
    private readonly ShopGetCardFunction cards = new(playerData, shop);

    /// <summary>Counts the shop's windows, so that an item group moves on with each.</summary>
    private int WindowIndex => shopRow.loopingTime > TimeSpan.Zero ? (int)((shop.startDate - shopRow.startDate).Ticks / shopRow.loopingTime.Ticks) : 0;

    public void AddMissingSlots()
    {
        // Comparing with true also stops here when the gift has no row, and the shop stays as it
        // is.
        if (GiftExcelManager.Instance.GetDataByID(shopRow.giftExcelId)?.IsShopAvailableForPlayer(playerData) != true) return;
        foreach (var (index, row) in GiftSlotExcelManager.Instance.GetSlotExcelTable(shopRow.giftExcelId))
        {
            // The index is checked first, so that nothing is drawn for a slot that exists. An
            // index whose slot can't be built stays free for a later call.
            if (!shop.slotTable.ContainsKey(index) && CreateSlot(row) is { } slot) shop.slotTable[index] = slot;
        }
    }

    /// <summary>Cards are valued by their rarity.</summary>
    private static float WorthOf(ShopSlotItemDBEntity item) => item.quantity * (item.rewardType switch
    {
        EShopItemType.Card => UnitWorth(GiftItemPriceType.Card, $"{item.CardRow?.rarityType}"),
        EShopItemType.RandomEmoji => UnitWorth(GiftItemPriceType.Emoji),
        EShopItemType.RandomProfilePhoto => UnitWorth(GiftItemPriceType.Protrait),
        var type => UnitWorth(Enum.Parse<GiftItemPriceType>(type.ToString()), item.itemName),
    });

    /// <summary>
    /// Diamonds for one unit, which WorthOf multiplies by the quantity. For the types it doesn't
    /// list, WorthOf looks up the price type of the same name, and Enum.Parse throws if there is
    /// none.
    /// </summary>
    private static float UnitWorth(GiftItemPriceType type, string name = "") => GiftItemPriceExcelManager.Instance.GetDiamondPerUnit(type, name);

    private ShopSlotDBEntity? CreateSlot(GiftSlotExcelEntity row)
    {
        var items = row.GetGiftItemExcelList()?.ConvertAll(item => CreateItem(item, item.itemRuleExcel)) ?? [];
        // A missing item list has become an empty one by now, so it ends here as well.
        if (row.paymentTagExcel is not { Price: { } quantity } tag || items.Count == 0 || items.Contains(null)) return null;
        var slot = new ShopSlotDBEntity(row)
        {
            itemList = items!,
            paymentType = tag.paymentTag == GiftPaymentTag.FixMoney ? EShopPayment.Money : EShopPayment.Diamond,
            priceQuantity = quantity,
            paymentStrParam = tag.paymentTagId,
        };
        // In diamonds, the unit that WorthOf uses too, so that the two can be divided.
        var price = GiftItemPriceExcelManager.Instance.TransformPaymentToDiamonds(slot.paymentType, tag.paymentTagId, slot.priceQuantity);
        // How many times its price the content is worth, rounded down to one decimal: 199
        // diamonds' worth for 100 gives floor(19.9) / 10 = 1.9. A value that the slot already has
        // is kept, and a price of 0 is never divided by.
        if (slot.discountValue == 0 && price > 0) slot.discountValue = MathF.Floor(10 * slot.itemList.Sum(WorthOf) / price) / 10;
        return slot;
    }

    /// <summary><c>null</c> if the rule is missing or finds nothing to give.</summary>
    private ShopSlotItemDBEntity? CreateItem(GiftItemExcelEntity item, GiftItemRuleExcelEntity? rule)
    {
        if (rule == null) return null;
        var amount = item.Scale(rule.intParam);
        // ItemGroup swaps the rule but keeps the item, so the amount is scaled anew from the
        // subrule. Its window counts whole loops: with a loop of 3 days, a shop that starts 7 days
        // after its row is in window 2.
        return rule.itemRule switch
        {
            Money => ShopSlotItemDBEntity.Of(EShopItemType.Money, amount),
            Diamond => ShopSlotItemDBEntity.Of(EShopItemType.Diamond, amount),
            MoneyOrDiamond => ShopSlotItemDBEntity.Of(RandomGenerator.nextInt(0, 2) == 0 ? EShopItemType.Money : EShopItemType.Diamond, amount),
            Credit => ShopSlotItemDBEntity.Of(EShopItemType.Soul, amount),
            CurrentArenaChest => Named(EShopItemType.Chest, rule.stringListParam.FirstOrDefault()),
            CurrentArenaWithDifferentChest => Named(EShopItemType.Chest, RandomGenerator.GetRandomOneElementFromList(rule.stringListParam)),
            RandomPlayerItemFromStrListParam => Named(EShopItemType.PlayerItem, RandomGenerator.GetRandomOneElementFromList(rule.stringListParam)),
            RandomPlayerItemFromAllItems => Named(
                EShopItemType.PlayerItem, RandomGenerator.GetRandomOneElementFromList(
                    PlayerItemExcelManager.Instance.GetList().FindAll(static item => item.IsEnable))?.itemID),
            RandomEmoji => Named(EShopItemType.RandomEmoji, new ShopGetEmojiFunction(playerData, shop).GetEmojiId()),
            RandomProtrait => Named(EShopItemType.RandomProfilePhoto, $"{new ShopGetProtraitFunction(playerData, shop).GetProtraitNextId()}"),
            ItemGroup => CreateItem(
                item, GiftItemRuleExcelManager.Instance.GetDataByID(
                    GiftItemGroupExcelManager.Instance.GetCurrentGroupExcel(rule.ID, WindowIndex)?.subItemRuleId ?? "")),
            _ => CreateCards(item, rule),
        };

        // Catches each way of finding nothing: null from an empty list, an empty emoji id and -1
        // for a profile photo.
        ShopSlotItemDBEntity? Named(EShopItemType type, string? name) => name is null or "" or "-1" ? null : ShopSlotItemDBEntity.Of(type, amount, name);
    }

    /// <summary>A rarity that the player hasn't unlocked falls back to a lower one, as in chests.</summary>
    private ShopSlotItemDBEntity? CreateCards(GiftItemExcelEntity item, GiftItemRuleExcelEntity rule)
    {
        if (GiftItemCardRuleExcelManager.Instance.GetDataByID(rule.ID) is not { } bounds) return null;
        var rarity = ChestRewardFunction.Downgrade(bounds.cardRarity, playerData.playerDBEntity!.ArenaLV);
        // A specific card is taken as it stands, without a look at arena or level. If maxUsage
        // finds no card, its guard fails and the last arm draws one.
        int cardId = bounds.cardChoosingType switch
        {
            CardChoosingType.specificCard => bounds.intParam,
            CardChoosingType.maxUsage when MostUsedCard(rarity) is { } favourite => favourite.CardID,
            _ => rule.itemRule is LatestArenaCharacter or LatestArenaCharRandom ? cards.GetNewest(rarity) : cards.GetNext(rarity),
        };
        // The upper bound is exclusive, so + 1 lets maxValue come up: 5 and 8 give 5 to 8 before
        // scaling.
        var pieces = item.Scale(RandomGenerator.nextInt(bounds.minValue, bounds.maxValue + 1));
        return cardId < 0 ? null : ShopSlotItemDBEntity.Of(EShopItemType.Card, pieces, cardId);
    }

    /// <summary>
    /// Null without any fitting card, since MaxBy returns null for an empty sequence of objects.
    /// </summary>
    private CardDBEntity? MostUsedCard(CardRarityType rarity) =>
        playerData.playerCard?.Values.Where(card => card.cardExcel?.rarityType == rarity && !card.IsAtTopLevel).MaxBy(static card => card.TotalUseTime);
}
