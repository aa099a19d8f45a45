/*
 * Tests the shops from the client's side: what is on offer, what a purchase costs and gives, which
 * requests are refused, and how offers change with time, level, arena and battles. A test logs
 * players in on a test server, sets up their data with Change, moves the date, and sends requests
 * built by Buy from a slot that Slot reads. Since the server compares the slot in a purchase with
 * its own, tests read slots again after anything that may change them. RestartWith and LogInAgain
 * carry accounts over to a second server with other price and item tables.
 */
using static ZarnGame.GameOPResultCode;

namespace ZarnGame;

public sealed class ShopRequestTests : IDisposable
{
    private readonly TestServer server = new();

    public void Dispose() => server.Dispose();

    [Theory]
    [InlineData(AccountStage.New)]
    [InlineData(AccountStage.Veteran)]
    public void EveryTabHasGoodsOnEveryWeekdayAndTheClientFindsNothingDue(AccountStage stage)
    {
        var ann = server.LogIn(stage);
        // Seven days in a row cover each weekday, whatever day the server starts on.
        for (var day = 0; day < 7; day++)
        {
            // Taken once per day, after the refresh at the end of the loop, so the client's check
            // runs on the same data that the server has just brought up to date.
            var data = ann.Data;
            server.Run(() =>
            {
                var tabs = data.GetAllShowedShopData().Values.Select(static shop => shop.ShopMainExcel!.shopMainGroupId).ToHashSet();
                Assert.Superset(new HashSet<string> { "DailyRefresh", "Packages", "Chests", "RegularCash", "RegularDiamond", "Supplies", "Skins" }, tabs);
                Assert.Equal(EShopResultType.DoNothing, new ClientCheckShopManager().CheckAll(data, RefreshResourceType.Default));
                var today = (int)TimeControl.GetNowTime().DayOfWeek;
                var places = ShopSlotContentExcelManager.Instance.GetList()
                    .Where(row => row.shopId == "Daily01" && row.dayOfWeek.Contains(today) && row.IsShopAvailableForPlayer(data));
                // Several rows can compete for one slot index, so the indexes are made distinct
                // before they are compared with the slots really filled.
                Assert.Equal(places.Select(static row => row.slotIndex).Distinct().Order(), data.GetShopByShopId("Daily01")!.slotTable.Keys.Order());
            });
            server.MoveDate(TimeSpan.FromDays(1));
            ann.Do(new RefreshShopItemRequest(RefreshResourceType.Default));
        }
    }

    [Fact]
    public void EverySlotCanBeBoughtAndGivesItsChests()
    {
        var ann = server.LogIn(AccountStage.Veteran);
        // Large balances in both currencies, and the tickets below, keep a purchase from failing
        // for lack of means.
        ann.Change(static data => data.playerDBEntity!.AccountDiamond = data.playerDBEntity.AccountMoney = 1_000_000);
        ann.Change(static data => data.playerItems["MultiPVPTicket"].itemNum = 100);
        var shown = ann.Data;
        foreach (var (id, shop) in server.Run(shown.GetAllShowedShopData))
        {
            // The filter runs lazily and reads the player's data anew for each slot, so goods that
            // an earlier purchase in this loop has already given are skipped. The slots themselves
            // come from the copy made before the first purchase.
            foreach (var slot in shop.slotTable.Values.Where(slot => !slot.IsOwnedBy(ann.Data)))
            {
                var response = ann.Ask<BuyShopItemResponse>(Buy(id, slot));
                // The shop id stands on both sides only so that a failure names the shop.
                Assert.Equal((id, Success), (id, response.result));
                Assert.Equal(slot.itemList.Where(static item => item.rewardType == EShopItemType.Chest).Sum(static item => item.quantity),
                    response.openChests?.Count ?? 0);
            }
        }
    }

    [Fact]
    public void ABundleCostsLessForWhoOwnsAPartOfIt()
    {
        var ann = server.LogIn(AccountStage.WeekOld);
        ann.Change(static data => data.playerDBEntity!.AccountDiamond = 1000);
        var paidBefore = ann.Player.totalPaymentValue;
        var part = ann.Data.GetShopByShopId("DiceSkin")!.slotTable.Values.Single(static slot => slot.itemList[0].itemName == "Ocean");
        // What the bundle should still cost in principle: its price less that of the part that the
        // player is about to own.
        var rest = Slot(ann, "ForLuxuryPackage", 0).priceQuantity - part.priceQuantity;
        // The reduced price isn't the plain difference but the dearest gift product that doesn't
        // exceed it. With products at 300, 450 and 600 and a rest of 500, the bundle costs 450.
        var product = server.Run(() => PaymentExcelManager.Instance.GetList()
            .Where(row => row.priceType == PaymentPriceType.ForGift && row.cashPaid <= rest).MaxBy(static row => row.cashPaid)!);

        ann.Do(Buy("DiceSkin", part));
        // The bundle's slot is read only now, because owning the part has changed its price, and
        // the server refuses a purchase with a price that differs from its own.
        ann.Do(Buy("ForLuxuryPackage", Slot(ann, "ForLuxuryPackage", 0)));

        var paid = part.priceQuantity + (int)product.cashPaid;
        // The diamonds spent and the growth of the payment total must be the same sum, so a
        // discount lowers both.
        Assert.Equal((1000 - paid, paid), (ann.Player.AccountDiamond, ann.Player.totalPaymentValue - paidBefore));
    }

    [Fact]
    public void NothingIsOfferedThatThePlayerOwnsOrTwice()
    {
        var ann = server.LogIn(AccountStage.Veteran);
        ann.Change(static data =>
        {
            // Leaves at most one emoji and, with the next line, two photos that the player lacks.
            // The three places expected in DailyEmoji can therefore be filled only with these
            // three, each once.
            foreach (var emoji in MotionEmojiExcelManager.Instance.GetSaleingEmojis().Skip(1)) data.playerEmoji!.TryAdd(emoji.emojiID, new());
            foreach (var photo in ProfilePhotoExcelManager.Instance.GetSaleingProtrait().Skip(2)) data.playerProfilePhoto!.TryAdd(photo.Id, new());
        });
        // The goods drawn before the change may include looks that are owned now, so a new day has
        // to draw them again.
        server.MoveDate(TimeSpan.FromDays(1));
        ann.Do(new RefreshShopItemRequest(RefreshResourceType.Default));

        var data = ann.Data;
        foreach (var (shop, places) in ((string, int)[])[("Daily01", 2), ("DailyEmoji", 3)])
        {
            var looks = data.GetShopByShopId(shop)!.slotTable.Values.Select(static slot => slot.itemList[0])
                .Where(static item => item.rewardType is EShopItemType.RandomEmoji or EShopItemType.RandomProfilePhoto).ToList();
            Assert.DoesNotContain(looks, item => item.IsOwnedBy(data));
            // Names are compared within one shop, so both shops may offer the same look.
            Assert.Distinct(looks.Select(static item => item.itemName));
            Assert.Equal(places, looks.Count);
        }
    }

    /// <summary>The places that stay empty are tried again at each login.</summary>
    [Fact]
    public void TheOnlyEmojiThatThePlayerLacksIsSoldInOnePlace()
    {
        var ann = server.LogIn(AccountStage.Veteran);
        ann.Change(static data =>
        {
            foreach (var emoji in MotionEmojiExcelManager.Instance.GetSaleingEmojis().Skip(1)) data.playerEmoji!.TryAdd(emoji.emojiID, new());
            // With no photo left to sell, only the one missing emoji can fill a place.
            foreach (var photo in ProfilePhotoExcelManager.Instance.GetSaleingProtrait()) data.playerProfilePhoto!.TryAdd(photo.Id, new());
        });
        server.MoveDate(TimeSpan.FromDays(1));
        // Each login tries the empty places again, and must notice that the emoji is already on
        // sale in another place.
        for (var login = 0; login < 3; login++) ann.Reconnect();
        Assert.Single(ann.Data.GetShopByShopId("DailyEmoji")!.slotTable.Values, static slot => slot.itemList[0].rewardType == EShopItemType.RandomEmoji);
    }

    [Fact]
    public void OnlyTheFirstPurchaseHasTheBonusAndBothSurviveARestart()
    {
        var ann = server.LogIn(AccountStage.Veteran);
        // The pack is read before the first purchase and sent unchanged both times, so the second
        // request carries a copy that is older than the first purchase.
        var (before, pack) = (ann.Player, Slot(ann, "RegularCash01", 1));
        var item = server.Run(() => ShopItemExcelManager.Instance.GetDataByID(pack.itemList[0].itemId)!);
        var price = server.Run(() => (int)ShopPriceExcelManager.Instance.GetDataByID(item.priceId)!.pricePerItem);
        // The percentage applies to one pack. With 1000 coins and 50 percent the bonus is 500, so
        // two purchases have to bring 2500 and not 3000.
        var bonus = item.quantityMultiplicand * server.Run(() => pack.excel!.firstBonusPercentage) / 100;

        ann.Do(Buy("RegularCash01", pack));
        ann.Do(Buy("RegularCash01", pack));
        // The balances are checked after a restart, so they must also have been stored.
        server.Restart();

        Assert.Equal(before.AccountMoney + 2 * item.quantityMultiplicand + bonus, ann.Player.AccountMoney);
        Assert.Equal(before.AccountDiamond - 2 * price, ann.Player.AccountDiamond);
    }

    [Fact]
    public void ForgedStaleAndRepeatedRequestsChangeNothing()
    {
        var ann = server.LogIn(AccountStage.WeekOld);
        // A slot key that exists on the server but belongs to another player, for the requests
        // that name a slot only by its key.
        var bobsKey = Slot(server.LogIn(), "Daily01", 1).slotKey;
        ann.Do(Buy("Daily01", Slot(ann, "Daily01", 1)));
        // Gives just the price of the skin, so that its purchase leaves no diamonds and the later
        // RegularCash01 case fails for lack of them.
        ann.Change(static data => data.playerDBEntity!.AccountDiamond = data.shopRefreshTable!["DiceSkin"].slotTable[1].priceQuantity);
        ann.Do(Buy("DiceSkin", Slot(ann, "DiceSkin", 1)));
        // With the count back at zero, the second purchase of the skin can be refused only because
        // the player owns it.
        ann.Change(static data => data.shopRefreshTable!["DiceSkin"].slotTable[1].boughtCount = 0);

        (RequestBase Request, GameOPResultCode Code)[] cases =
        [
            (new BuyShopItemRequest(null, "Daily01"), ShopItemNotExist),
            (Buy("Nowhere", Slot(ann, "Daily01", 2)), ShopItemNotExist),
            (Forged(static slot => slot.sequence = -7), ShopItemNotExist),
            (Forged(static slot => slot.priceQuantity = -1), ShopDataAreNotConsistentWithServer),
            (Forged(static slot => slot.itemList[0].quantity = int.MaxValue), ShopDataAreNotConsistentWithServer),
            (Buy("Daily01", Slot(ann, "Daily01", 1)), ShopItemsAreAlreadyBought),
            (Buy("DiceSkin", Slot(ann, "DiceSkin", 1)), ShopItemsAreAlreadyBought),
            (Buy("RegularCash01", Slot(ann, "RegularCash01", 3)), ShopItemPayment_NotEnoughDiamond),
            (Buy("RegularDiamond01", Slot(ann, "RegularDiamond01", 3)), ShopItemPayment_NotEnoughMoney),
            (new BuyShopItemRequest(Slot(ann, "FreeChest", 1), "FreeChest", adTokenKey: 77, isRewarded: true), ADToken_NotFound),
            (new CloseBattleFailShopRequest("Daily01"), ShopItemNotExist),
            (new ShopMainIsSeenRequest("Nowhere"), ShopItemNotExist),
            (new ShopSlotInfoIsSeenRequest(bobsKey), ShopItemNotExist),
            (new ShopSlotListIsSeenRequest([bobsKey, 0, -1]), ShopSlot_NoThingToSetToSeenError),
            (new TriggerShopSlotDiscountRequest(null), NoShopItemToGet),
        ];
        // The slots in the cases were read while the array was built, so all requests rest on the
        // state before the first refusal.
        Assert.All(cases, one => Assert.Equal(one.Code, ann.Refusal(one.Request)));

        server.MoveDate(TimeSpan.FromDays(1));
        // No refresh is asked for after the date moves, so the request carries a slot of the day
        // before, which the server no longer accepts.
        Assert.Equal(ShopDataAreNotConsistentWithServer, ann.Refusal(Buy("Daily01", Slot(ann, "Daily01", 2))));

        BuyShopItemRequest Forged(Action<ShopSlotDBEntity> change)
        {
            // Each call reads the slot anew and changes one value in it, so a case tests a single
            // forged value.
            var slot = Slot(ann, "Daily01", 2);
            change(slot);
            return Buy("Daily01", slot);
        }
    }

    [Fact]
    public void ARefreshKeepsWhatIsSoldOutAndComesOnceADay()
    {
        var ann = server.LogIn(AccountStage.Veteran);
        // The same request is sent three times: it succeeds, is refused as the second one of the
        // day, and succeeds again on the next day.
        var refresh = new RefreshShopItemRequest(RefreshResourceType.Ad, AdRules.NoAdKey);
        ann.Do(Buy("Daily01", Slot(ann, "Daily01", 1)));
        // A slot that is drawn anew gets a new key, so a changed key shows that the unsold slot
        // was replaced.
        var unsoldKey = Slot(ann, "Daily01", 2).slotKey;

        ann.Do(refresh);
        Assert.False(Slot(ann, "Daily01", 1).AbleToBuy);
        Assert.NotEqual(unsoldKey, Slot(ann, "Daily01", 2).slotKey);
        Assert.Equal(ADToken_NoRefreshRemainCount, ann.Refusal(refresh));

        server.MoveDate(TimeSpan.FromDays(1));
        ann.Do(refresh);
        // A count of 1 instead of 2 shows that the number of refreshes starts over with the day.
        Assert.Equal((true, 1), (Slot(ann, "Daily01", 1).AbleToBuy, ann.Data.AdRefreshShopCount));
    }

    [Fact]
    public void ALevelUpAddsSlotsAndKeepsThePurchases()
    {
        var ann = server.LogIn();
        ann.Do(Buy("Daily01", Slot(ann, "Daily01", 1)));
        // The slots known before the level changes. What the refresh adds is told apart by its
        // sequence.
        var before = ann.Data.shopRefreshTable!["Daily01"].slotTable.Keys;
        ann.Change(static data => data.playerDBEntity!.AccountLevel = 10);

        // An ordinary refresh on the same day, so the shop has to grow without being drawn anew.
        var daily = ann.Ask<RefreshShopItemResponse>(new RefreshShopItemRequest(RefreshResourceType.Default)).refreshedShopTable!["Daily01"];

        Assert.Contains("Daily01_DailyLevel10", daily.slotTable.Values.Where(slot => !before.Contains(slot.sequence)).Select(static slot => slot.excelGroupId));
        // Slot 1 is the one bought above, and must still be sold out and counted.
        Assert.Equal((1, false), (daily.totalBoughtCount, daily.slotTable[1].AbleToBuy));
    }

    [Fact]
    public void EachCycleChestBringsTheNextAndANewWeekTheFirst()
    {
        var ann = server.LogIn(AccountStage.Veteran);
        // Each purchase reads the slot that the one before has left, and its answer already shows
        // the next chest. Nothing is bought until ToList runs the query below.
        var offered = Enumerable.Range(0, 4).Select(_ =>
            ann.Ask<BuyShopItemResponse>(Buy("CycleChest", Slot(ann, "CycleChest", 1))).shop!.slotTable[1].itemList[0].itemName);
        // The first chest sold is the gold one, so the third answer offers gold again and the
        // fourth magic.
        Assert.Equal(["magic", "legendary", "gold", "magic"], offered.ToList());

        // The last answer left magic on offer, so finding gold after seven days means that the
        // cycle has begun again.
        server.MoveDate(TimeSpan.FromDays(7));
        ann.Do(new RefreshShopItemRequest(RefreshResourceType.Default));
        Assert.Equal("gold", Slot(ann, "CycleChest", 1).itemList[0].itemName);
    }

    [Fact]
    public void TheFreeChestComesBackWithItsWindowButNotBeforeItsTokenAllows()
    {
        var ann = server.LogIn();
        // The purchase comes 30 seconds before the first six hours are over.
        server.MoveDate(TimeSpan.FromHours(6) - TimeSpan.FromSeconds(30));
        ann.Do(Buy("FreeChest", Slot(ann, "FreeChest", 1)));
        Assert.Equal(1, ann.WaitFor<UpdatePlayerTimeTokenEvent>().tokens!["sixHour"].usedTimes);

        // Now 10 seconds past the six hours, but only 40 since the purchase. The shop's window has
        // changed while the time token is still used up, so the refusal is the countdown and not a
        // sold-out slot.
        server.MoveDate(TimeSpan.FromSeconds(40));
        ann.Do(new RefreshShopItemRequest(RefreshResourceType.Default));
        Assert.Equal(ShopItemPayment_IsCountingDown, ann.Refusal(Buy("FreeChest", Slot(ann, "FreeChest", 1))));

        // More than six hours after the purchase the token is free again, and the server reports
        // this by itself.
        server.MoveDate(TimeSpan.FromHours(6));
        Assert.Equal(0, ann.WaitFor<UpdatePlayerTimeTokenEvent>().tokens!["sixHour"].usedTimes);
    }

    /// <summary>
    /// The server declared here hides the field of the same name. It starts on a Sunday 30 seconds
    /// before midnight, when the day, the week and the weekend all end together.
    /// </summary>
    [Fact]
    public void ShopsThatBeginAnewAtMidnightAreOpenUntilThen()
    {
        using TestServer server = new(startedAt: new(2026, 1, 4, 23, 59, 30));
        var ann = server.LogIn(AccountStage.Veteran);
        ann.Do(Buy("CycleChest", Slot(ann, "CycleChest", 1)));
        // The keys are read after the purchase, so that they can be compared with those after the
        // refresh. The copy plays the client that looks for shops that are due.
        var (before, copy) = (Keys(), ann.Data);
        // Stops 0.7 seconds before midnight, so a check that rounds the time up to the next second
        // would close the shops too early.
        server.MoveDate(new DateTime(2026, 1, 4, 23, 59, 59, 300) - server.Now);

        Assert.Equal(EShopResultType.DoNothing, server.Run(() => new ClientCheckShopManager().CheckAll(copy, RefreshResourceType.Default)));
        ann.Do(new RefreshShopItemRequest(RefreshResourceType.Default));
        Assert.Equal(before, Keys());
        ann.Do(Buy("Daily01", Slot(ann, "Daily01", 1)));

        // One second more is 0.3 seconds past midnight, and none of the old shops may be left.
        server.MoveDate(TimeSpan.FromSeconds(1));
        ann.Do(new RefreshShopItemRequest(RefreshResourceType.Default));
        Assert.DoesNotContain(Keys(), key => before.Contains(key));

        // A shop that isn't there counts as key 0.
        List<int> Keys() => [.. ((string[])["Daily01", "CycleChest", "Weekend"]).Select(id => ann.Data.GetShopByShopId(id)?.shopKey ?? 0)];
    }

    [Fact]
    public void AShopFollowsTheTablesAndTheHighestArena()
    {
        var ann = server.LogIn(AccountStage.WeekOld);
        ann.Change(static data => data.playerDBEntity!.AccountDiamond = 1000);
        // Slot 3 is bought so that the repair below can be seen to keep a purchase.
        ann.Do(Buy("HeroSkin", Slot(ann, "HeroSkin", 3)));
        // The goods before the data is spoiled. HeroSkin must come back to these, while DiceSkin
        // must gain some.
        var (heroes, dice) = (GoodsOf("HeroSkin"), GoodsOf("DiceSkin"));
        ann.Change(static data =>
        {
            // Makes the stored shops disagree with the tables in three ways: slot 1 holds a look
            // that wasn't sold there, slot 2 is missing, and a daily slot names a group under
            // another name. The highest arena score also rises.
            var looks = data.shopRefreshTable!["HeroSkin"].slotTable;
            looks[1] = new() { sequence = 1, excelGroupId = "HeroSkin_Zephine_Midnight", itemList = [ShopSlotItemDBEntity.Of(EShopItemType.CharacterSkin, 1)] };
            looks.Remove(2);
            data.shopRefreshTable["Daily01"].slotTable[2].excelGroupId = "Daily01_Former";
            data.playerDBEntity!.HighestELO = 700;
        });

        // The login brings the stored shops into line. No refresh is requested.
        ann.Reconnect();

        Assert.Equal(heroes, GoodsOf("HeroSkin"));
        // The slot that was removed returns unsold, and the one bought before stays bought.
        Assert.Equal((0, 1), (Slot(ann, "HeroSkin", 2).boughtCount, Slot(ann, "HeroSkin", 3).boughtCount));
        // Jade is sold from the seventh arena on, Midnight from the tenth.
        Assert.Empty(dice.Except(GoodsOf("DiceSkin")));
        Assert.Contains("DiceSkin_Jade", GoodsOf("DiceSkin").Except(dice));
        Assert.DoesNotContain("DiceSkin_Midnight", GoodsOf("DiceSkin"));
        // The daily slot with the other group name has been filled again from the current table.
        Assert.Equal("Daily01_DailyNormal", Slot(ann, "Daily01", 2).excelGroupId);

        List<string> GoodsOf(string shop) => [.. ann.Data.shopRefreshTable![shop].slotTable.Values.Select(static slot => slot.excelGroupId).Order()];
    }

    [Fact]
    public void ChangedPricesAndAmountsReachThePlayersOfBefore()
    {
        var ann = server.LogIn(AccountStage.WeekOld);
        ann.Do(Buy("RegularCash01", Slot(ann, "RegularCash01", 1)));
        var before = ann.Data.shopRefreshTable!;
        // Three changes at once: one price row disappears, the others that aren't free rise by 10,
        // and Gold1 gives 1234. Ann's account has shops from before, while bob's is created under
        // the new tables.
        using var changed = RestartWith(
            static price => price.priceId == "product250" ? null : price.paymentType == EShopPayment.Free ? price : PriceOf(price, price.pricePerItem + 10),
            static item => item.itemId == "Gold1"
                ? new() { itemId = item.itemId, itemType = item.itemType, quantityMultiplicand = 1234, priceId = item.priceId }
                : item);
        (ann, var bob) = (LogInAgain(changed, ann), changed.LogIn(AccountStage.WeekOld));

        // Shops that end in the year 9000 are taken as the lasting ones. Only these have to adopt
        // changed prices at once.
        var lasting = bob.Data.shopRefreshTable!.Values.Where(static shop => shop.endDate.Year == 9000).ToList();
        Assert.Equal(1234, Slot(ann, "RegularCash01", 1).itemList[0].quantity);
        // Bob's slots serve as the expected values, so an old account must see the same prices and
        // goods as a new one.
        Assert.All(lasting.SelectMany(static shop => shop.slotTable.Values, static (shop, slot) => (shop.shopId, slot)), place =>
        {
            var own = Slot(ann, place.shopId, place.slot.sequence);
            Assert.True(own.CheckClientDataConsistantWithServer(place.slot) && own.AreItemsTheSame(place.slot), $"{own} isn't {place.slot}");
        });
        // A new amount doesn't make the pack a new one: the purchase still counts and the first
        // bonus stays used.
        Assert.Equal((1, false), (Slot(ann, "RegularCash01", 1).boughtCount, Slot(ann, "RegularCash01", 1).firstBonusAvalible));
        // One has lost its price, the others end soon.
        foreach (var (shop, index) in ((string, int)[])[("WonderSkin", 1), ("Daily01", 2), ("HeroChest", 0)])
            Assert.True(Slot(ann, shop, index).CheckClientDataConsistantWithServer(before[shop].slotTable[index]), shop);
    }

    [Fact]
    public void ASlotWhoseRowSellsSomethingElseKeepsItsGoodsWithTheirPriceAndAmount()
    {
        var ann = server.LogIn(AccountStage.WeekOld);
        var before = Slot(ann, "RegularCash01", 1);
        // The row keeps its id but sells souls at another price. A slot that took over only the
        // amount or only the price would sell coins on wrong terms, so it has to stay wholly as it
        // was.
        using var changed = RestartWith(static price => price, static item => item.itemId == "Gold1"
            ? new() { itemId = item.itemId, itemType = EShopItemType.Soul, quantityMultiplicand = 5, priceId = "product280" }
            : item);
        var after = Slot(LogInAgain(changed, ann), "RegularCash01", 1);
        Assert.True(after.CheckClientDataConsistantWithServer(before) && after.AreItemsTheSame(before), $"{after} isn't {before}");
    }

    /// <summary>
    /// The bundle's first price is below that of a part's owner before the change, the second leaves the limited offer as the best one. The part's new
    /// price leaves less than any product costs.
    /// </summary>
    [Theory]
    [InlineData("product280", 150)]
    [InlineData("product280", 450)]
    [InlineData("product120", 250)]
    public void AtAChangedPriceNobodyPaysMoreForABundleForOwningAPart(string changedPrice, int diamonds)
    {
        var ann = server.LogIn(AccountStage.WeekOld);
        // Ann buys the part and starts the offer at the old prices, bob does both at the new ones,
        // and carl only starts the offer.
        BuyDice(ann);
        StartOffer(ann);
        using var changed = RestartWith(row => row.priceId == changedPrice ? PriceOf(row, diamonds) : row, static item => item);
        (ann, var bob, var carl) = (LogInAgain(changed, ann), changed.LogIn(AccountStage.WeekOld), changed.LogIn(AccountStage.WeekOld));
        BuyDice(bob);
        StartOffer(bob);
        StartOffer(carl);
        var paid = ((TestClient[])[ann, bob, carl]).Select(static player =>
        {
            // The balance is set just before the bundle is bought, so the difference is the
            // bundle's cost alone.
            player.Change(static data => data.playerDBEntity!.AccountDiamond = 1000);
            player.Do(Buy("ForLuxuryPackage", Slot(player, "ForLuxuryPackage", 0)));
            return 1000 - player.Player.AccountDiamond;
        }).ToList();

        // Whether the part was bought before or after the price changed must make no difference.
        Assert.Equal(paid[0], paid[1]);
        // Carl owns no part, so he pays at least as much as ann, but not more than the price shown
        // in his slot.
        Assert.InRange(paid[2], paid[0], Slot(carl, "ForLuxuryPackage", 0).priceQuantity);

        // The tutorial does so once for each player, whether the offer can start or not.
        static void StartOffer(TestClient player) => player.Do(new TriggerShopSlotDiscountRequest("ForLuxuryPackage"));

        static void BuyDice(TestClient player)
        {
            // Makes sure of the means, as the price of the part differs between the cases. The
            // slot is read after that, with the price now valid.
            player.Change(static data => data.playerDBEntity!.AccountDiamond = 1000);
            player.Do(Buy("DiceSkin", Slot(player, "DiceSkin", 2)));
        }
    }

    [Fact]
    public void AShopThatHasEndedIsRemovedFromTheClientsCopy()
    {
        var ann = server.LogIn();
        var copy = ann.Data;
        server.MoveDate(TimeSpan.FromDays(2));

        // The copy isn't read anew but only merged with the answer, so the answer itself has to
        // tell the client that the weekday shop is gone.
        copy.UpdateRefreshShop(ann.Ask<RefreshShopItemResponse>(new RefreshShopItemRequest(RefreshResourceType.Default)).refreshedShopTable!);

        Assert.Equal((false, true), (copy.shopRefreshTable!.ContainsKey("Weekday"), copy.shopRefreshTable.ContainsKey("Weekend")));
    }

    [Fact]
    public void ANewArenaAndADefeatBringOffersThatEndAfterTwoDays()
    {
        var (ann, bob) = (server.LogIn(AccountStage.WeekOld), server.LogIn(AccountStage.WeekOld));
        // At 299 a single victory is enough to bring ann the ArenaUp4 offer.
        ann.Change(static data => data.playerDBEntity!.ELO = data.playerDBEntity.HighestELO = 299);
        server.MoveDate(TimeSpan.FromDays(5));
        // Gives the later winner an offer from a defeat, to show that the victory ends it.
        ann.Change(data => data.shopRefreshTable!["BattleFail"] =
            server.Get<Shops>().CreateOffer(data, ShopMainExcelManager.Instance.GetDataByID("BattleFail")!, OfferStep.OfferDuration)!);
        using var winner = new TestFighter(server, ann).Search();
        using var loser = new TestFighter(server, bob).Search();
        // The loser plays on until the turn is theirs and then concedes, so the outcome doesn't
        // depend on the cards.
        loser.PlayUntil(() => loser.HasTurn);
        loser.Try(new ConcedePIAction(loser.Seat, EConcedeAction.WantToConcede));

        // The winner's list also holds BattleFail, since the client must learn that this offer has
        // ended.
        Assert.Equal(["ArenaUp4", "BattleFail"], winner.PlayToEnd().Find<BattleConclusion_UpdateArenaAndShop>()!.newShops.Keys.Order());
        Assert.Equal(["BattleFail"], loser.PlayToEnd().Find<BattleConclusion_UpdateArenaAndShop>()!.newShops.Keys);
        // Bought first, because closing the shop removes it from the player's data.
        bob.Do(Buy("BattleFail", Slot(bob, "BattleFail", 1)));
        bob.Do(new CloseBattleFailShopRequest("BattleFail"));
        Assert.Null(bob.Data.GetShopByShopId("BattleFail"));
        Assert.Equal(3, Slot(ann, "ArenaUp4", 1).itemList.Count);
        // The victory ends the offer but leaves its entry. If the entry were missing, the value
        // would be null and the assert would fail.
        Assert.False(ann.Data.GetShopByShopId("BattleFail")?.isInShowedTime);

        // The offer began with the battle, so 48 hours later it has reached its end, and the
        // refresh removes it.
        server.MoveDate(TimeSpan.FromHours(48));
        ann.Do(new RefreshShopItemRequest(RefreshResourceType.Default));
        Assert.Null(ann.Data.GetShopByShopId("ArenaUp4"));
    }

    [Fact]
    public void ADefeatBringsAnOfferOnlyToWhoCanPayItAndAnyVictoryEndsIt()
    {
        using TestServer server = new(static options => options with { Tables = FairFightWeeks.Tables }, new(2026, 1, 29, 13, 0, 0));
        var (ann, bob) = (server.LogIn(AccountStage.WeekOld), server.LogIn(AccountStage.WeekOld));
        using TestFighter winner = new(server, ann), loser = new(server, bob);
        foreach (var player in (TestClient[])[ann, bob]) player.Change(static data => data.playerDBEntity!.HighestELO = 500);
        // Ann has to hold an open offer before the fair fight, or its end couldn't be seen.
        ann.Change(data => data.shopRefreshTable!["BattleFail"] =
            server.Get<Shops>().CreateOffer(data, ShopMainExcelManager.Instance.GetDataByID("BattleFail")!, OfferStep.OfferDuration)!);

        Fight(EGameMode.PvPFairFight);
        Assert.False(ann.Data.GetShopByShopId("BattleFail")!.isInShowedTime);

        server.MoveDate(TimeSpan.FromDays(5));
        // The dearest slot sets the limit. Ann's entry can still be read for it although her offer
        // is over.
        var price = ann.Data.GetShopByShopId("BattleFail")!.slotTable.Values.Max(static slot => slot.priceQuantity);
        // One diamond below the limit and then exactly on it. The poorer case comes first, so the
        // offer found after the second fight can't stem from the first.
        foreach (var diamonds in (int[])[price - 1, price])
        {
            bob.Change(data => data.playerDBEntity!.AccountDiamond = diamonds);
            Fight(EGameMode.PvP);
            // The number of diamonds is on both sides only to name the case in a failure.
            Assert.Equal((diamonds, diamonds == price), (diamonds, bob.Data.GetShopByShopId("BattleFail") is not null));
        }

        void Fight(EGameMode mode)
        {
            winner.Search(mode);
            loser.Search(mode);
            loser.PlayUntil(() => loser.HasTurn);
            loser.Try(new ConcedePIAction(loser.Seat, EConcedeAction.WantToConcede));
            foreach (var fighter in (TestFighter[])[winner, loser])
            {
                fighter.PlayToEnd();
                // Both leave the room, so that the next call can search for a battle again.
                fighter.Client.Do(new PlayerLeaveBattleRoomRequest());
            }
        }
    }

    /// <summary>Stops the server and starts another one with its accounts and changed tables. A row without a replacement is gone.</summary>
    private TestServer RestartWith(
        Func<ShopPriceExcelEntity, ShopPriceExcelEntity?> changePrice, Func<ShopItemExcelEntity, ShopItemExcelEntity> changeItem)
    {
        // The rows are read on the server while it still runs. OfType drops the nulls, which is
        // how a price row without a replacement disappears.
        var tables = server.Run(() => GameContent.Tables
            .With(ShopPriceExcelManager.Instance.GetList().Select(changePrice).OfType<ShopPriceExcelEntity>())
            .With(ShopItemExcelManager.Instance.GetList().Select(changeItem)));
        // The first server must have stopped and written its data before the second opens the same
        // folder. The caller disposes the server that it gets back.
        server.Stop();
        return new(options => options with { DataFolder = server.DataFolder, Tables = tables });
    }

    /// <summary>
    /// Uses the player's credentials on the given server, so it reaches the same account there.
    /// Require makes a refused login fail the test at this point.
    /// </summary>
    private static TestClient LogInAgain(TestServer server, TestClient player)
    {
        var again = server.Connect(player.Credentials);
        again.LogIn().Require();
        return again;
    }

    /// <summary>
    /// Builds a new row instead of changing the one given, which belongs to the tables of the
    /// running server.
    /// </summary>
    private static ShopPriceExcelEntity PriceOf(ShopPriceExcelEntity row, float price) =>
        new() { priceId = row.priceId, paymentType = row.paymentType, stringParam1 = row.stringParam1, priceType = row.priceType, pricePerItem = price };

    /// <summary>
    /// The index is the slot's key in the table and not its position, so some shops start at 0 and
    /// others at 1. A missing shop or slot throws.
    /// </summary>
    private static ShopSlotDBEntity Slot(TestClient client, string shopId, int index) => client.Data.shopRefreshTable![shopId].slotTable[index];

    /// <summary>
    /// Sends the slot as the client sees it, so a stale or altered one reaches the server's
    /// comparison unchanged.
    /// </summary>
    private static BuyShopItemRequest Buy(string shopId, ShopSlotDBEntity slot) => new(slot, shopId, adTokenKey: AdRules.NoAdKey);
}
