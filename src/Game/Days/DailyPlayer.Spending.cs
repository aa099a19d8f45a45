/*
 * Spends coins, souls, diamonds and items. RaiseCards runs at several points of the day, Shop and
 * UseItems once each in the evening. Purchases and raises go through Do, so the client's check has
 * the last word on whether something can be paid, while IsWorthIt and RaiseCards decide whether it
 * should be. The balance is read anew after each purchase, so the order of cards and shops decides
 * what gets the money.
 */
namespace ZarnGame.Game;

// What the player spends.
public sealed partial class DailyPlayer
{
    /// <summary>Raises the deck and its hero first. Other cards only get what the deck can't use for a while.</summary>
    private void RaiseCards()
    {
        var used = CardsInUse();
        foreach (var card in used) Raise(card);

        var next = used.ConvertAll(static card => new LevelUpCardGOP(card, 1));
        // The check is called for what it leaves behind: the cost sums read on the next line. Its
        // result doesn't matter here.
        next.ForEach(rise => rise.check(Known));
        // The dearest single raise is the measure, not the total: costs of 400, 1000 and 700 coins
        // give 1000.
        int coins = next.Max(static rise => rise.cumulatedRequireMoney), souls = next.Max(static rise => rise.cumulatedRequireSoul);
        foreach (var card in Known.playerCard!.Keys.Except(used).ToList())
        {
            var rise = new LevelUpCardGOP(card, 1);
            // The check must come before the sums, because it fills them.
            var isAffordable = rise.check(Known).IsGeneralSuccsess()
                && Player.AccountMoney - rise.cumulatedRequireMoney >= coins && Player.AccountSoul - rise.cumulatedRequireSoul >= souls;
            if (isAffordable) Raise(card);
        }
    }

    /// <summary>
    /// The hero comes first and is therefore raised first. It also keeps the list from being empty,
    /// which Max needs.
    /// </summary>
    private List<int> CardsInUse() => [Deck.CharacterCardId, .. Deck.GetCardsList().Select(static card => card.CardId)];

    private void Raise(int card)
    {
        // One level per request, until the check says no.
        while (Do("raising cards", new LevelUpCardGOP(card, 1), new LevelUpCardRequest(card, 1))) { }
    }

    /// <summary>Takes what is free, buys copies of the deck's cards, and offers whenever the diamonds suffice.</summary>
    private void Shop()
    {
        client.Do(new RefreshShopItemRequest(RefreshResourceType.Default));
        Book("shop");
        var wanted = CardsInUse();
        // Packages come first, so that they get the diamonds before other shops do. The sort is
        // stable and leaves the other shops in their order.
        foreach (var (id, shop) in Known.GetAllShowedShopData().OrderBy(static entry => IsPackage(entry.Value) ? 0 : 1).ToList())
        {
            report.Meet($"Shop: {shop.shopType}");
            foreach (var slot in shop.slotTable.Values.ToList())
            {
                // Each slot is bought at most once a visit.
                if (IsWorthIt(shop, slot, wanted) && Do("shop", new BuyShopItemGOP(slot, id), new BuyShopItemRequest(slot, id, adTokenKey: AdRules.NoAdKey)))
                    report.Join($"Shop: {shop.shopType}");
            }
        }
        OpenChests();
    }

    private static bool IsPackage(ShopMainDBEntity shop) => shop.ShopMainExcel!.shopMainGroupId == "Packages";

    /// <summary>Coins that the cards can't use are changed into diamonds, and diamonds that are left into chests and, on Sundays, decorations.</summary>
    private bool IsWorthIt(ShopMainDBEntity shop, ShopSlotDBEntity slot, List<int> wanted)
    {
        const int CoinsKept = 500, CoinsForCards = 5000, DiamondsForOffers = 150;
        if (slot.CurrentPrice == 0) return true;
        var isWanted = slot.itemList.Exists(item => item.rewardType == EShopItemType.Card && item.TryParseItemName(out int card) && wanted.Contains(card));
        // The order matters: coins for diamonds must be matched before the general case for coins.
        // The limits are strict: with 6000 coins, an offer at 1000 leaves exactly 5000 and is
        // refused, and with 6001 it is bought.
        return slot.paymentType switch
        {
            EShopPayment.Money when slot.itemList.Exists(static item => item.rewardType == EShopItemType.Diamond) =>
                Player.AccountMoney - slot.CurrentPrice > CoinsForCards,
            EShopPayment.Money => isWanted && Player.AccountMoney - slot.CurrentPrice > CoinsKept,
            EShopPayment.Diamond when shop.shopType == EShopType.RegularChest => Player.AccountDiamond - slot.CurrentPrice > DiamondsForOffers,
            EShopPayment.Diamond when shop.shopType == EShopType.RegularGachaTicket => Weekday == DayOfWeek.Sunday,
            EShopPayment.Diamond => isWanted || IsPackage(shop) || shop.shopType == EShopType.CycleChest,
            EShopPayment.PlayerItem => slot.CurrentPrice > 1,
            EShopPayment.GachaTicket => true,
            _ => false,
        };
    }

    private void UseItems()
    {
        // One of each kind is used per visit, if the check allows it.
        foreach (var item in Known.playerItems.Keys.ToList())
            if (item != "UnionGift" && item != "ShopFlyer") Do("items", new UsePlayerItemGOP(item, 1), new UsePlayerItemRequest(item, 1));
        OpenChests();
    }
}
