/*
 * Checks the rules by which shops open, fill their slots, price them and sell them, and then the
 * shipped tables themselves. The first tests build small rows and set the server clock to test one
 * rule each. The later ones run the generator and the card chooser on shipped data with a prepared
 * player. The last two guard the content: they fail when a table edit breaks the selling of looks
 * or makes trading gold for diamonds and back profitable.
 */
using Morvia.Core.Data;

namespace ZarnGame;

public sealed class ShopRuleTests
{
    private static readonly DateTime Start = new(2030, 1, 1, 10, 0, 0);

    private readonly PlayerData player =
        new() { playerDBEntity = new() { PlayerKey = "1", AccountLevel = 5, AccountDiamond = 100, LastRefreshedPlayerLv = 5 } };

    /// <summary>
    /// Each test enters its own context, since the tests set the clock and swap table rows.
    /// </summary>
    public ShopRuleTests() => OwnContext.Enter();

    /// <summary>
    /// The window is 24 hours long and repeats every 168. Hour 25 is closed but still belongs to
    /// the window that began at 0, and hour 169 is one hour into the next. Repeats also reach back
    /// before startDate: hour -167 lies in the window that began at -168.
    /// </summary>
    [Theory]
    [InlineData(-1, false, -168)]
    [InlineData(1, true, 0)]
    [InlineData(25, false, 0)]
    [InlineData(169, true, 168)]
    [InlineData(-167, true, -168)]
    public void ALoopingShopIsOpenInEachRepeatOfItsWindow(int hours, bool isOpen, int windowStart)
    {
        var shop =
            new ShopMainExcelEntity { isActive = true, isLooping = true, startDate = Start, endDate = Start.AddDays(1), loopingTime = TimeSpan.FromDays(7) };
        TimeControl.SetServerDatetime(Start.AddHours(hours));

        Assert.Equal((isOpen, Start.AddHours(windowStart)), (shop.GetIsOpen(), shop.GetPrevStartTime()));
    }

    /// <summary>
    /// Level 5 meets 5 to 9, as the lower bound is included. A bound of -1 is open, so a player who
    /// has paid nothing passes -1:-1 but not a minimum of 100. An unknown kind lets the slot
    /// through, so a misspelt constraint in the table offers it to everybody.
    /// </summary>
    [Theory]
    [InlineData("ByPlayerLevel:5:9", true)]
    [InlineData("ByPlayerLevel:6:9", false)]
    [InlineData("TotalPaymentBetween:-1:-1", true)]
    [InlineData("TotalPaymentBetween:100:-1", false)]
    [InlineData("ShopMainBuyCount:1:3", true)]
    [InlineData("ShopMainBuyCount:1:0", false)]
    [InlineData("AdItem_Diamond", false)]
    [InlineData("Unknown:1:2", true)]
    public void ASlotIsOfferedWhenItsConstraintHolds(string constraint, bool isOffered)
    {
        // ShopMainBuyCount looks at the purchases in the shop that the row names, so the player
        // needs an entry under that id.
        player.shopRefreshTable = new() { ["Shop"] = new() { totalBoughtCount = 4 } };
        var row = new ShopSlotContentExcelEntity { shopId = "Shop", slotConstrainType = [new StringList { List = [.. constraint.Split(':')] }] };

        Assert.Equal(isOffered, row.IsShopAvailableForPlayer(player));
    }

    /// <summary>
    /// Only the payment type Free with a purchase left counts; watching an advertisement does not,
    /// although it costs no currency.
    /// </summary>
    [Theory]
    [InlineData(EShopPayment.Free, 0, true)]
    [InlineData(EShopPayment.Free, 1, false)]
    [InlineData(EShopPayment.Diamond, 0, false)]
    [InlineData(EShopPayment.Advertisement, 0, false)]
    public void AGiftIsFreeUntilItIsTaken(EShopPayment payment, int bought, bool isFree) =>
        Assert.Equal(isFree, new ShopSlotDBEntity { paymentType = payment, buyAbleCount = 1, boughtCount = bought }.IsFreeFor(player));

    [Fact]
    public void ADrawFollowsTheWeightsAndNeverTakesARowWithoutOne()
    {
        var random = new SeededRandom(1);
        ShopGroupExcelEntity[] group = [new() { itemId = "never" }, new() { itemId = "rare", chance = 1 }, new() { itemId = "common", chance = 3 }];

        // Each draw gets a fresh list, so a row taken in one draw cannot be missing from the next.
        var counts = Enumerable.Range(0, 4000).CountBy(_ => ShopFunc_ExcelBase.TakeByChance([.. group], random)!.itemId).ToDictionary();

        Assert.Equal(["common", "rare"], counts.Keys.Order());
        // Weights of 1 and 3 give the rare item a quarter of 4000 draws, about 1000. The margin of
        // 100 is more than three standard deviations, and the fixed seed makes the result
        // repeatable.
        Assert.InRange(counts["rare"], 900, 1100);
        // If no row has a weight there is nothing to draw, and the answer is null.
        Assert.Null(ShopFunc_ExcelBase.TakeByChance([group[0]], random));
    }

    /// <summary>
    /// After 20 seconds the price is 30, leaving 70, and both bonuses turn 3 gold into 6. After 61
    /// seconds the full price of 50 applies and only the first-purchase bonus is left: 3 * 1.5 =
    /// 4.5, rounded down to 4.
    /// </summary>
    [Theory]
    [InlineData(20, 70, 6)]
    [InlineData(61, 50, 4)]
    public void ADiscountAndANewcomerBonusHoldUntilTheyEnd(int seconds, int diamondsLeft, int gold)
    {
        Tables.Use(new ShopSlotContentExcelEntity { shopId = "Shop", groupId = "Pack", newbieBonusPercentage = 50, timeLimitBonusDuration = 60,
            timeLimitPriceID = "cheap" });
        Tables.Use(new PaymentExcelEntity { paymentId = "cheap", cashPaid = 30 });
        TimeControl.SetServerDatetime(Start);
        // The length and the price id of the discount are in the table row, so the slot is built
        // from it.
        var slot = new ShopSlotDBEntity(ShopSlotContentExcelManager.Instance.GetList()[0])
        {
            buyAbleCount = 1,
            paymentType = EShopPayment.Diamond,
            priceQuantity = 50,
            firstBonusAvalible = true,
            firstBonusPercentage = 50,
            newbieBonusEndTime = Start.AddSeconds(60),
            itemList = [ShopSlotItemDBEntity.Of(EShopItemType.Money, 3)],
        };
        player.shopRefreshTable = new() { ["Shop"] = new() { shopId = "Shop", totalBuyableCount = -1, slotTable = { [0] = slot } } };
        // This starts the 60 seconds, so it has to run before the clock moves on.
        new TriggerShopSlotDiscountGOP("Shop").execute(player);
        TimeControl.SetServerDatetime(Start.AddSeconds(seconds));

        new BuyShopItemGOP(slot, "Shop").execute(player);

        Assert.Equal((diamondsLeft, gold), (player.playerDBEntity!.AccountDiamond, player.playerDBEntity.AccountMoney));
    }

    /// <summary>
    /// The moment is 05:00. From 04:00 yesterday to 03:00 today it passed once, yesterday; from
    /// 06:00 to 03:00 it did not; from 06:00 to 06:00 it passed today.
    /// </summary>
    [Theory]
    [InlineData(3, 4, true)]
    [InlineData(3, 6, false)]
    [InlineData(6, 6, true)]
    public void ADailyMomentIsDueOnceItHasPassedSinceTheLastRefresh(int hourToday, int hourYesterday, bool isDue)
    {
        TimeControl.SetServerDatetime(Start.Date.AddHours(hourToday));

        // Subtracting 24 puts the hour on the day before: 4 becomes -20, which is 04:00 yesterday.
        Assert.Equal(isDue, ClientShopGenerateManager.HasPassedSince(Start.Date.AddHours(hourYesterday - 24), TimeSpan.FromHours(5)));
    }

    [Fact]
    public void TheRegularGeneratorRefillsItsGroupAndAvoidsCardsThatTheShopHas()
    {
        var daily = ShopMainExcelManager.Instance.GetDataByID("Daily01")!;
        var group = ShopGroupExcelManager.Instance.getDataByGroupId("DailyNormal")!;
        var items = Regular_ShopGenerator.GetRandomItems(group, 12, 0, 1, new SeededRandom(1))!;

        // The names are written into the drawn items themselves, and the comparison below looks at
        // them. The same row can be drawn repeatedly and still end as different cards.
        Regular_ShopGenerator.GenerateItemNames(items, player.playerDBEntity!, new SeededRandom(1), []);

        Assert.Equal(12, items.DistinctBy(static item => item.itemName).Count());
        Assert.Equal("", ShopItemExcelManager.Instance.GetDataByID(group[0].itemId)!.itemName);
        var places = Regular_ShopGenerator.GenerateSlots(player, daily).Keys;
        Assert.Empty(Enumerable.Range(1, 8).Except(places));
        // These two are for higher levels.
        Assert.Empty(places.Intersect([9, 10]));
    }

    [Fact]
    public void ACardAtItsHighestLevelIsSoldOnlyIfAllOfItsRarityAre()
    {
        // The rating determines the arena level, and with it which rare cards are in the list.
        player.playerDBEntity!.ELO = player.playerDBEntity.HighestELO = 999;
        var ids = BaseCardExcelManager.Instance.getDataListLvRarity(player.playerDBEntity.ArenaLV, CardRarityType.rare).ConvertAll(static card => card.id);
        player.playerCard = ids.ToDictionary(static id => id, static id => new CardDBEntity { CardID = id, CardLevel = 15 });
        // One card below the top level is then the only candidate, so two draws in a row must both
        // return it.
        player.playerCard[ids[3]].CardLevel = 14;

        var chosen = new ShopGetCardFunction(player);
        Assert.Equal([ids[3], ids[3]], [chosen.GetNext(CardRarityType.rare), chosen.GetNext(CardRarityType.rare)]);

        player.playerCard[ids[3]].CardLevel = 15;
        // With all cards at the top the chooser falls back to the whole list instead of returning
        // nothing.
        Assert.Contains(new ShopGetCardFunction(player).GetNext(CardRarityType.rare), ids);
    }

    [Fact]
    public void ACardThatTheShopSellsComesAgainOnlyWhenItSellsAllOthers()
    {
        player.playerDBEntity!.ELO = player.playerDBEntity.HighestELO = 999;
        var ids = BaseCardExcelManager.Instance.getDataListLvRarity(player.playerDBEntity.ArenaLV, CardRarityType.rare).ConvertAll(static card => card.id);
        // The shop sells all cards but the first, which leaves that one as the only choice.
        var shop = new ShopMainDBEntity { slotTable = { [1] = Selling(ids[1..]) } };
        Assert.Equal(ids[0], new ShopGetCardFunction(player, shop).GetNext(CardRarityType.rare));

        shop.slotTable[2] = Selling([ids[0]]);
        // Once the first is sold as well, a repeat is allowed, so any card of the list will do.
        Assert.Contains(new ShopGetCardFunction(player, shop).GetNext(CardRarityType.rare), ids);

        static ShopSlotDBEntity Selling(List<int> cards) =>
            new() { itemList = cards.ConvertAll(static id => ShopSlotItemDBEntity.Of(EShopItemType.Card, 1, id)) };
    }

    /// <summary>Otherwise players pay for what they would get anyway.</summary>
    [Fact]
    public void EachLookOfAHeroIsEitherSoldOrEarned()
    {
        var sold = ShopItemExcelManager.Instance.GetList().Where(static item => item.itemType == EShopItemType.CharacterSkin)
            .Select(static item => item.itemName).ToHashSet();
        var earned = RewardContentExcelManager.Instance.GetList().Where(static reward => reward.rewardType == RewardType.charSkin)
            .Select(static reward => reward.stringParam).ToHashSet();

        Assert.All(CharacterModelExcelManager.Instance.GetList().Where(static look => !look.IsDefaultModel), look =>
        {
            // Comparing the two truth values catches both mistakes: a look marked Buyable that no
            // row sells, and a sold look without the mark.
            Assert.True(look.Buyable == sold.Contains(look.ID), $"{look.ID} is Buyable exactly if a row of ShopItemExcelEntity sells it");
            Assert.True(look.Rewardable == earned.Contains(look.ID), $"{look.ID} is Rewardable exactly if a row of RewardContentExcelEntity gives it");
            Assert.True(look.Buyable != look.Rewardable, $"{look.ID} is either Buyable or Rewardable");
            // The > binds tighter than the ==, so this compares Buyable with whether a group id is
            // present.
            Assert.True(look.Buyable == look.shopExcelGroupID.Length > 0, $"{look.ID} needs a shopExcelGroupID exactly if it is Buyable");
        });
    }

    /// <summary>Gold comes back from diamonds directly or inside a chest; the best of both, with every bonus, must not pay for the diamonds.</summary>
    [Fact]
    public void NoRoundOfUnlimitedPurchasesTurnsGoldIntoMoreGold()
    {
        player.playerDBEntity!.ELO = player.playerDBEntity.HighestELO = 999;
        // Slots with a purchase limit cannot be repeated endlessly and are left out, except those
        // of CycleChest, which are included whatever their limit.
        var slots = ShopMainExcelManager.Instance.GetList().SelectMany(shop => Regular_ShopGenerator.GenerateSlots(player, shop).Values)
            .Where(static slot => slot.buyAbleCount < 0 || slot.excel!.shopId == "CycleChest").ToList();

        // The product is the gold that comes back for one gold after the best purchase in each
        // direction. At 10 gold per diamond and 0.05 diamonds per gold it would be 0.5. Below 1
        // each round loses; the lower bound exposes a rate that is 0 because no slot sells the
        // currency.
        Assert.InRange(BestRate(EShopPayment.Diamond, EShopItemType.Money) * BestRate(EShopPayment.Money, EShopItemType.Diamond), .1, .99);

        // A rate is what a slot yields, with its bonus percentage added, per unit of its price;
        // the best slot counts.
        double BestRate(EShopPayment paid, EShopItemType got) => slots.Where(slot => slot.paymentType == paid)
            .Max(slot => slot.itemList.Sum(item => Yield(item, got)) * (1 + slot.BonusPercentage / 100.0) / slot.priceQuantity);

        // A chest counts with the most gold it can hold at the player's arena level, the worst
        // case for this check. It counts as 0 when diamonds are wanted, as does any other item.
        int Yield(ShopSlotItemDBEntity item, EShopItemType got) => item.quantity * (item.rewardType == got ? 1
            : item.ChestRow is null ? 0
            : got == EShopItemType.Money ? ChestInfoExcelManager.Instance.getDataByTypeTier(item.itemName, player.playerDBEntity.ArenaLV)!.maxGold : 0);
    }
}
