namespace ZarnGame;

/// <summary>
/// Searches all shops for a chain of purchases that returns more of a currency than went in. Limits are ignored and luck is at its best:
/// every bonus and discount runs, chests hold their most, and every day and step of a subscription or ladder is collected.
/// A product also earns its share of all loyalty rewards, and a lottery ticket its consolation prize.
/// </summary>
public sealed class CurrencyCycleTests
{
    private const string Gold = nameof(FinalRewardType.Money), Diamonds = nameof(FinalRewardType.Diamond);

    [Fact]
    public void NoChainOfPurchasesTurnsACurrencyIntoMoreOfItself()
    {
        using var server = new TestServer();
        var data = server.LogIn(AccountStage.Veteran).Data;
        data.playerDBEntity!.ELO = data.playerDBEntity.HighestELO = 999;

        var deals = server.Run(() => ShopMainExcelManager.Instance.GetList()
            .SelectMany(shop => SlotsOf(data, shop).Select(slot => DealOf(data, shop, slot))).Where(static deal => deal.Price > 0)
            .Concat(LotteryActivityExcelManager.Instance.GetList()
                .Select(static row => new Deal(row.ID, Diamonds, row.TicketPrice, [(Gold, row.ConsolationPrize)])))
            .ToList());

        Assert.Empty(Gains(deals));
        // The search finds a cycle that takes a planted deal and a real one.
        Assert.NotEmpty(Gains([.. deals, new("planted", Gold, 10, [(Diamonds, 1)])]));
    }

    /// <summary>For each currency, works out how much of it one unit of every other can become, and then looks for a deal that repays its price.</summary>
    private static List<string> Gains(List<Deal> deals)
    {
        var currencies = deals.Select(static deal => deal.Paid).Distinct().ToList();
        List<string> gains = [];
        foreach (var target in currencies)
        {
            Dictionary<string, double> worth = new() { [target] = 1 };
            for (var length = 0; length < currencies.Count; length++)
            {
                foreach (var deal in deals.Where(deal => deal.Paid != target)) worth[deal.Paid] = Math.Max(worth.GetValueOrDefault(deal.Paid), Rate(deal));
            }
            gains.AddRange(deals.Where(deal => deal.Paid == target && Rate(deal) >= 1).Select(deal => $"{deal.Name} x{Rate(deal):0.00}"));

            double Rate(Deal deal) => deal.Goods.Sum(good => good.Amount * worth.GetValueOrDefault(good.Name)) / deal.Price;
        }
        return gains;
    }

    /// <summary>The cycle of chests offers one row at a time, so it is built for each of its stages.</summary>
    private static IEnumerable<ShopSlotDBEntity> SlotsOf(PlayerData data, ShopMainExcelEntity shop)
    {
        for (var stage = 0; stage < (shop.shopType == EShopType.CycleChest ? 3 : 1); stage++)
        {
            data.GetShopByShopId(shop.shopId)?.totalBoughtCount = stage;
            var offer = new ShopProcessData { excel = shop };
            new ShopFunc_CreateFromExcel().Generate(data, offer);
            foreach (var slot in offer.afterResult!.slotTable.Values) yield return slot;
        }
    }

    private static Deal DealOf(PlayerData data, ShopMainExcelEntity shop, ShopSlotDBEntity slot)
    {
        var bonus = slot.firstBonusPercentage + (slot.excel?.newbieBonusPercentage ?? 0);
        var goods = slot.itemList.SelectMany(item => GoodsOf(data, item))
            .Select(good => (good.Name, good.Amount * (100 + bonus) / 100)).ToList();
        if (new Subscription_DailyReceiveGOP(slot.paymentStrParam).DailyGift is { } gift)
            goods.Add((gift.rewardType == FinalRewardType.PlayerItem ? gift.stringParam! : Diamonds, gift.quantity * slot.Product!.DaysForPeriod));
        if (slot.Product is { } product) goods.AddRange(LoyaltyShareOf(data, product));
        double price = PaymentExcelManager.Instance.GetDataByID(slot.excel?.timeLimitPriceID ?? "")?.cashPaid ?? slot.priceQuantity;
        return new($"{shop.shopId}_{slot.sequence}", slot.paymentType == EShopPayment.PlayerItem ? slot.paymentStrParam : $"{slot.paymentType}", price, goods);
    }

    /// <summary>Spreads the rewards of each loyalty track evenly over the purchases, or the worth, that complete it.</summary>
    private static IEnumerable<(string, double)> LoyaltyShareOf(PlayerData data, PaymentExcelEntity product) =>
        from track in AccumulatePayExcelManager.Instance.GetList().GroupBy(static row => row.CountingChain)
        let share = (track.First().rewardRule == EAccumulatedPayRule.PayTime ? 1.0 : product.cashPaid) / track.Max(static row => row.RequireProgress)
        from good in Rewards(data, track.Select(static row => row.RewardID))
        select (good.Name, good.Amount * share);

    private static IEnumerable<(string Name, double Amount)> Rewards(PlayerData data, IEnumerable<string> ids) =>
        ids.SelectMany(id => GoodsOf(data, ShopSlotItemDBEntity.GetShopSlotItemDataByMissionReward(RewardContentExcelManager.Instance.GetDataByID(id))!));

    private static IEnumerable<(string Name, double Amount)> GoodsOf(PlayerData data, ShopSlotItemDBEntity item)
    {
        return item.rewardType switch
        {
            EShopItemType.Chest when ChestInfoExcelManager.Instance.getDataByTypeTier(item.itemName, data.playerDBEntity!.ArenaLV) is { } chest =>
                [(Gold, chest.maxGold * item.quantity), (Diamonds, chest.maxDiamond * item.quantity)],
            EShopItemType.MissionChain => Rewards(data,
                MissionChainExcelManager.Instance.GetListOfEntityByType(Enum.Parse<EMissionChainType>(item.itemName))!.Select(static step => step.RewardID)),
            EShopItemType.GuildSharedItem => Rewards(data, UnionSharedGiftExcelManager.Instance.GetDataByID(item.itemName)!.rewardList),
            EShopItemType.PlayerItem => [(item.itemName, item.quantity)],
            var kind => [($"{kind}", item.quantity)],
        };
    }

    private sealed record Deal(string Name, string Paid, double Price, List<(string Name, double Amount)> Goods);
}
