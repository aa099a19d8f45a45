/*
 * Buys in the shop as a player does, by clicking cells and buttons, and compares the outcome with
 * what the server has stored. The constructor logs in a player whose account is a week old and
 * opens the shop from the lobby. Slot reads prices and contents from the stored account, Purse its
 * money, and Buy, Back and Click wait until the screen rests. Tests about timing or lost messages
 * use Host.Click instead, so that they decide what happens between two clicks.
 */
using Engine;
using Morvia.Game.Entity;
using Morvia.Game.EntityData;
using Relay;

namespace ZarnGame;

public sealed class ShoppingTests : IDisposable
{
    private readonly TestGame game = new();
    /// <summary>
    /// It can be replaced, because one test needs a client that goes through the whole start-up.
    /// </summary>
    private TestPlayer ann;

    public ShoppingTests()
    {
        ann = game.LogIn(AccountStage.WeekOld);
        OpenShop();
    }

    private HeadlessHost Host => ann.Host;

    /// <summary>
    /// This is the server's stored account, not the client's copy in ann.Data. It is read anew at
    /// each use, so an amount from before a purchase must be kept in a variable.
    /// </summary>
    private PlayerDBEntity Purse => ann.Stored.playerDBEntity!;

    private Type? Top => ann.Read(static () => OverlapUIManager.Instance.GetTopUIType());

    public void Dispose() => game.Dispose();

    [Fact]
    public void WhatIsShownIsPaidAndGotAndIsStillThereAfterARestart()
    {
        ann.Change(static data => data.playerDBEntity!.AccountDiamond = 1000);
        // The account and the slots are noted before anything is bought, since the sums below need
        // the old amounts and the goods as they were offered.
        var (before, cards, gold, chest) = (ann.Stored, Slot("Daily01_2"), Slot("RegularCash01_1"), Slot("RegularChest01_1"));
        var cardId = int.Parse(cards.itemList[0].itemName);

        Buy("Daily01_2");
        ann.WaitFor<GetSingleCardPanel>();
        // The popup with the bought card covers the shop, so it has to be closed before the next
        // tab can be clicked.
        Back();
        Click("RegularCash");
        Buy("RegularCash01_1");
        Click("Chests");
        Buy("RegularChest01_1");
        CollectChest();
        Assert.Equal(typeof(ShopPanel), Top);
        Host.Find("RegularChest01_1");

        // From here on, everything shown comes from saved data.
        game.Restart();
        OpenShop();
        Host.FindText("Sold out");
        Assert.Equal(1000 - gold.priceQuantity - chest.priceQuantity, Purse.AccountDiamond);
        // The first purchase brings a bonus in percent: 1000 coins with 50 percent give 1000 * 150
        // / 100 = 1500. Multiplying first keeps the whole-number division from losing the bonus.
        var bought = gold.itemList[0].quantity * (100 + ann.Read(() => gold.excel!.firstBonusPercentage)) / 100;
        var found = ChestInfoExcelManager.Instance.getDataByTypeTier(chest.itemList[0].itemName, before.playerDBEntity!.ArenaLV)!;
        // What remains after the known payments and gains is the gold from the chest. With 5000
        // before, 200 paid and 1500 bought, 6300 is expected, and 6400 at the end means that 100
        // were found. The chest draws its gold at random, hence the range.
        Assert.InRange(Purse.AccountMoney - (before.playerDBEntity.AccountMoney - cards.priceQuantity + bought), found.minGold, found.maxGold);
        // The chest may hold copies of the same card, so there can be more than were bought.
        Assert.True(ann.Stored.GetCurrentCardPiece(cardId) >= before.GetCurrentCardPiece(cardId) + cards.itemList[0].quantity);
        Back();
        Assert.Equal(typeof(MainPanel), Top);
    }

    /// <summary>After some days the server doesn't know any more whether it was made.</summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(3, true)]
    public void APurchaseWhoseAnswerWasLostIsMadeOnceThoughTheBuyerPlaysElsewhereBeforeTheyAreBack(int days, bool isDoubtful)
    {
        var left = Purse.AccountDiamond - Slot("RegularCash01_1").priceQuantity;
        Click("RegularCash");
        // The assignment at the end is meant: when the answer to the purchase comes, it takes the
        // link offline and, being true, also cuts that answer. For other parts the condition stops
        // earlier and changes nothing.
        ann.Links.CutWhen = (kind, part) =>
            kind == PartKind.Response && part.Code == (int)RelayOperationCode.BuyShopItemOperation && (ann.Links.IsOffline = true);
        Host.Click("RegularCash01_1");
        Host.Wait(1);
        Host.Click("Buy");
        Host.Wait(1);
        // The server has already made the purchase, though the buyer doesn't know it yet.
        Assert.Equal(left, Purse.AccountDiamond);

        // The same account logs in from a second client and sends 200 requests, so that many
        // others lie between the purchase and its repetition.
        var elsewhere = game.Server.Connect(ann.Credentials!.Clone());
        elsewhere.RequestSession = 1;
        elsewhere.LogIn().Require();
        for (var i = 0; i < 200; i++) elsewhere.Do(new SetPlayerFlagRequest("Visits", $"{i}"));
        game.MoveDate(TimeSpan.FromDays(days));
        // Both have to be lifted, or the client could not come back online.
        ann.Links.CutWhen = null;
        ann.Links.IsOffline = false;
        ann.WaitUntilOnline();
        Host.Wait(1);

        // The server, the client's data and the number on the screen must all agree on one
        // payment.
        Assert.Equal(left, Purse.AccountDiamond);
        Assert.Equal(left, ann.Data.playerDBEntity!.AccountDiamond);
        Assert.Equal($"{left}", Host.Find<NewPlayerDataBarPanel>().diamondScroll.numberText!.Content);
        // A popup tells the buyer of the doubt after three days; on the same day the purchase is
        // settled silently.
        Assert.Equal(isDoubtful, ann.Read(static () => OverlapUIManager.Instance.currentPopup is OneButtonPopUpPanel));
        Assert.False(ann.Host.World.FindComponent<LifeTimeMessagePanel>() is { IsShow: true });
    }

    [Theory]
    [InlineData("RegularCash", "RegularCash01_1", 4)]
    [InlineData("RegularCash", "RegularCash01_1", 12)]
    [InlineData("Supplies", "PlayerItems_2", 12)]
    public void ADoubleClickAndEscapeBuyOnce(string tab, string cell, int framesBetween)
    {
        var diamonds = Purse.AccountDiamond;
        Click(tab);
        Click(cell);
        // The place is noted first, since the button may have gone by the second click.
        var confirm = HeadlessHost.MiddleOf(Host.Find("Buy"));

        Host.Click(confirm);
        Host.Step(framesBetween);
        Host.Click(confirm);
        // Escape follows at once, while the purchase may still be under way, and must neither undo
        // nor repeat it.
        Host.PressBack();
        Host.WaitUntilQuiet();

        Assert.Equal(diamonds - Slot(cell).priceQuantity, Purse.AccountDiamond);
    }

    /// <summary>
    /// Two clicks 0.2 seconds apart are a double click and buy one item; at 0.5 seconds they are
    /// two separate clicks and buy two.
    /// </summary>
    [Theory]
    [InlineData(0.2, 1)]
    [InlineData(0.5, 2)]
    public void ADoubleClickBuysOneItemThoughItsPopupStaysOpenForTheNext(double seconds, int items)
    {
        var diamonds = Purse.AccountDiamond;
        Click("Supplies");
        Click("PlayerItems_2");
        Host.Click("Buy");
        Host.Wait(seconds);
        // The helper Click would wait until the screen rests and so spoil the interval under test.
        Host.Click("Buy");
        Host.WaitUntilQuiet();
        Assert.Equal(diamonds - items * Slot("PlayerItems_2").priceQuantity, Purse.AccountDiamond);
    }

    /// <summary>Under the button lie the shop's other goods.</summary>
    [Fact]
    public void GoingOnClickingBuysNothingElse()
    {
        // A larger purse leaves room for a stray purchase, which would then show in the sum.
        ann.Change(static data => data.playerDBEntity!.AccountDiamond = 2000);
        Click("RegularCash");
        Click("RegularCash01_1");
        Host.KeepClicking(HeadlessHost.MiddleOf(Host.Find("Buy")), 9);
        Assert.Equal(2000 - Slot("RegularCash01_1").priceQuantity, Purse.AccountDiamond);
    }

    /// <summary>
    /// With 0 the request is lost and the server knows nothing of the purchase; with 1 the answer
    /// is lost after the server has made it.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void ALostRequestOrAnswerStillBuysAndOpensTheChestOnce(int lost)
    {
        int left = Purse.AccountDiamond - Slot("RegularChest01_1").priceQuantity, seen = 0;
        Click("Chests");
        Click("RegularChest01_1");
        // The counting starts here, after the clicks that lead to the button, so the purchase is
        // the first thing counted.
        ann.Links.CutWhen = (_, _) => seen++ == lost;

        Host.Click("Buy");
        Host.Wait(1);
        ann.WaitUntilOnline();
        CollectChest();
        Host.WaitUntilQuiet();

        // One price is paid, the player is back in the shop, and no chest is left half opened.
        Assert.Equal((typeof(ShopPanel), left, null), (Top, Purse.AccountDiamond, ann.Read(() => ann.Data.ChestBeingOpened)));
    }

    [Fact]
    public void TheDailyShopReshufflesOnceAndRenewsItselfAtMidnight()
    {
        Buy("Daily01_1");
        // The key changes when a slot gets new goods, so comparing keys shows a reshuffle even if
        // the same item comes up again.
        var unsold = Slot("Daily01_2").slotKey;
        Click("Refresh");
        var reshuffled = Slot("Daily01_2").slotKey;
        // The day's reshuffle is used up, so this click must leave both the key and the count of 1
        // as they are.
        Click("Refresh");
        Assert.NotEqual(unsold, reshuffled);
        Assert.Equal((reshuffled, 1), (Slot("Daily01_2").slotKey, ann.Data.AdRefreshShopCount));
        Host.FindText("Collected");
        Host.FindText("Tomorrow");

        game.MoveDate(TimeSpan.FromDays(1));
        ann.WaitFor(() => ann.Data.AdRefreshShopCount == 0, "the next day's goods");
        Host.WaitUntilQuiet();
        Buy("Daily01_1");
        // The count is 1 and not 2, because the new day's slot starts from zero.
        Assert.Equal(1, Slot("Daily01_1").boughtCount);
    }

    /// <summary>
    /// The two tabs get their new goods from different shops, and KeyOfShown picks the one that
    /// belongs to the tab.
    /// </summary>
    [Theory]
    [InlineData("DailyRefresh")]
    [InlineData("Packages")]
    public void ATabStaysOpenWhileANewWeekBringsItsGoods(string tab)
    {
        ann.Change(static data =>
        {
            foreach (var shop in data.shopRefreshTable!.Values.Where(static shop => shop.totalBuyableCount == 1)) shop.totalBoughtCount = 1;
        });
        var monday = new DateTime(2026, 1, 5);
        // MoveDate takes a difference, so the server's present time is subtracted from the wanted
        // one. This leads to a minute before the new week.
        game.MoveDate(monday.AddMinutes(-1) - game.Server.Now);
        Click(tab);
        // The shop has just been refreshed, and waits before it looks again.
        Host.Wait(6);
        game.MoveDate(monday.AddSeconds(-2) - game.Server.Now);
        // The key is read two seconds before midnight, while the old goods are still there.
        var key = KeyOfShown();

        // The tab is checked after every single frame, from two seconds before midnight to five
        // after, so that even a brief jump to another tab is caught.
        while (game.Server.Now < monday.AddSeconds(5))
        {
            Host.Step(1);
            Assert.Equal(tab, ann.Read(static () => ShopPanel.Shown!.rightContent.GetShowingShopMainGroup()!.ID));
        }
        Assert.NotEqual(key, KeyOfShown());

        int KeyOfShown() => ann.Data.GetShopByShopId(tab == "Packages" ? "HeroChest" : "Daily01")!.shopKey;
    }

    [Fact]
    public void AnOfferWhoseTimeIsUpLeavesTheShelf()
    {
        // The offer borrows its goods from the Weekday shop as a copy of their own, and ends in
        // ten minutes.
        ann.Change(static data => data.shopRefreshTable!["ArenaUp3"] = new(ShopMainExcelManager.Instance.GetDataByID("ArenaUp3")!)
        {
            endDate = TimeControl.GetNowTime().AddMinutes(10),
            slotTable = { [1] = data.shopRefreshTable["Weekday"].slotTable[1].DeepCopy() },
        });
        Click("Packages");
        Host.Find("ArenaUp3_1");

        // Eleven minutes are one more than the offer has left.
        game.MoveDate(TimeSpan.FromMinutes(11));
        ann.WaitFor(() => !Host.IsShown("ArenaUp3_1"), "the offer has gone");
        // The neighbour has to stay, which shows that one offer left and not the whole shelf.
        Host.Find("Weekday_1");
    }

    [Fact]
    public void TheCardsOfAnOpenFortuneChestAreStillRightAfterANightWithoutALink()
    {
        Click("Chests");
        Click("RegularChest01_6");
        var before = Shown();

        // The link is taken offline before it is cut; otherwise the client could be back before
        // the date has moved.
        ann.Links.IsOffline = true;
        ann.CutLink();
        game.MoveDate(TimeSpan.FromDays(1));
        ann.Links.IsOffline = false;
        ann.WaitUntilOnline();
        Host.WaitUntilQuiet();

        // Both lists are sorted, so the comparison is about which cards there are, not about their
        // places.
        Assert.Equal(ann.Stored.fortuneCardList!.Select(static card => $"{card.cardId}").Order(), Shown());
        // The night must have brought other cards, or the check above would also pass with a
        // display that was never renewed.
        Assert.NotEqual(before, Shown());

        List<string> Shown() => [.. Host.Find<FortuneCardsSubPanel>().Object
            .GetComponentsInChildren<SingleShopEventItemGroupSubItem>().Select(static cell => cell.item!.itemName).Order()];
    }

    [Fact]
    public void APlayerWhoCannotPayIsLedToTheDiamonds()
    {
        Click("RegularCash");
        // The player has 120 diamonds, which is less than this costs, so a popup offers the way to
        // the diamonds instead.
        Buy("RegularCash01_3");
        GoToDiamonds();

        // Their ladder lies below the confirmation.
        Click("Passes");
        Buy("Milestones_0");
        Host.Click(Host.Find<BuyingEventInfoPanel>().confirmButton);
        Host.WaitUntilQuiet();
        // The same way must work from the confirmation of a pass, which has its own button.
        GoToDiamonds();

        void GoToDiamonds()
        {
            ann.Do(() => Host.Find<ConfrimAndClosePopup>().OnClick_Confirm());
            Host.WaitUntilQuiet();
            Host.Find("DailyDiamond_1");
            // The purse still holds 120, so the failed attempt took nothing.
            Assert.Equal((typeof(ShopPanel), 120), (Top, Purse.AccountDiamond));
        }
    }

    [Fact]
    public void TheShopLeadsBackToThePageThatThePlayerCameFromAndThatOneToTheLobby()
    {
        // The second round would pile up pages if each visit were remembered; going back must
        // still lead out in a few steps.
        for (var visit = 0; visit < 2; visit++)
        {
            Click("HeroesTab");
            Click("addDimondBtn");
            Assert.Equal(typeof(ShopPanel), Top);
        }
        // Two presses a tenth of a second apart must end on the heroes' page and not run on to the
        // lobby behind it.
        Host.PressBack();
        Host.Wait(0.1);
        Back();
        Assert.Equal((typeof(NewCardDeckPanel), false), (Top, Host.Find<NewCardDeckPanel>().isCardPage));
        Back();
        Assert.Equal(typeof(MainPanel), Top);

        // The union's page is a second starting point, so the way back can't be fixed to one page.
        Click("UnionTab");
        Click("addDimondBtn");
        Back();
        Assert.Equal(typeof(UnionPanel), Top);
        Back();
        Assert.Equal(typeof(MainPanel), Top);
    }

    [Fact]
    public void TheLobbysHintGoesWhenTheGoodsAreSeenAndTheGiftsTaken()
    {
        Assert.True(HasHint());
        Click("Passes");
        Click("Packages");
        // Goods count as seen when they come into view, so the shelves are scrolled to the middle
        // and then to the end.
        foreach (var position in (float[])[0.5f, 0]) ann.Do(() => Host.Find("Shelves").GetComponent<ScrollView>()!.VerticalPosition = position);
        Host.Wait(2);
        // The gifts still keep the hint alive; they are used up next by setting their count to the
        // limit.
        Assert.True(HasHint());
        ann.Change(static data =>
        {
            var slots = data.shopRefreshTable!.Values.SelectMany(static shop => shop.slotTable.Values);
            foreach (var gift in slots.Where(static slot => slot.paymentType == EShopPayment.Free)) gift.boughtCount = gift.buyAbleCount;
        });
        // The time tokens are the last reason for the hint, and without them it goes.
        Assert.True(HasHint());
        ann.Change(static data => data.timeTokens = []);
        Assert.False(HasHint());

        bool HasHint() => ann.Read(static () => LobbyFeatures.Find("shop")!.HasHint);
    }

    [Fact]
    public void AJumpToASkinOpensItsConfirmation()
    {
        ann.Change(static data => data.playerDBEntity!.AccountDiamond = 1000);
        // The shop is left first, so that the jump has to open it from the lobby.
        Back();
        ann.Do(static () => OverlapUIManager.Instance.ShowPanel<ShopPanel>()
            .SetLastActionForSkinUse(EShopPanelAction.GoToTop, CustomDiceExcelManager.Instance.GetDataByID("Candy")!.shopExcelGroupID));
        ann.WaitFor<BuyingEventInfoPanel>();
        Host.Wait(.5);
        Click("Buy");

        // The stored account must own the skin, and the shop must show it as owned.
        Assert.Contains("Candy", ann.Stored.ownedDice!.Keys);
        Host.FindText("Owned");
    }

    [Fact]
    public void TheOfferAfterADefeatComesUpInTheLobbyAndAsksToStayOnlyWhileMoreCanBeBought()
    {
        // Prompts need the real start-up.
        ann.Quit();
        ann = game.Launch(AccountStage.WeekOld);
        ann.WaitFor<MainPanel>();
        // The offer is put into the stored account on the server, and the client meets it at the
        // next start.
        game.Server.Change(ann.Key, data => data.shopRefreshTable!["BattleFail"] =
            game.Server.Get<Shops>().CreateOffer(data, ShopMainExcelManager.Instance.GetDataByID("BattleFail")!, OfferStep.OfferDuration)!);
        // Enough for either package, but not for both.
        int price = Slot("BattleFail_1").priceQuantity, diamonds = Slot("BattleFail_2").priceQuantity;
        game.Server.Change(ann.Key, data => data.playerDBEntity!.AccountDiamond = diamonds);
        // The offer comes up during the start-up, so the client has to go through it again.
        ann.Restart();
        ann.Launch();
        var offer = ann.WaitFor<BuyingBattleFailPanel>();
        Host.WaitUntilQuiet();
        // The second package can still be paid for, so going back brings up a question, and the
        // left button keeps the offer open.
        Back();
        Click("btnL");

        Host.Click(offer.Object.GetComponentInChildren<ShopSlot_Packages>()!.Object);
        Host.WaitUntilQuiet();
        Click("Buy");
        Host.FindText("Sold out");
        // With prices of 100 and 150, a purse of 150 holds 50 after the first package. Nothing
        // more can be bought, so this closes the offer without a question.
        Back();
        ann.WaitForAnswers();

        // Leaving the offer also removes it from the stored account, so it can't come up again.
        Assert.Equal((diamonds - price, null), (Purse.AccountDiamond, ann.Stored.GetShopByShopId("BattleFail")));
    }

    /// <param name="cell">The name of the slot's button.</param>
    private ShopSlotDBEntity Slot(string cell)
    {
        var parts = cell.Split('_');
        return ann.Stored.shopRefreshTable![parts[0]].slotTable[int.Parse(parts[1])];
    }

    /// <summary>
    /// The lobby is shown first because the shop's tab is there.
    /// </summary>
    private void OpenShop()
    {
        ann.Do(static () => OverlapUIManager.Instance.ShowPanel<MainPanel>());
        Host.WaitUntilQuiet();
        Click("ShopTab");
    }

    /// <summary>
    /// The click on the cell opens a confirmation, and its Buy button makes the purchase. Popups
    /// that follow are left open for the caller.
    /// </summary>
    private void Buy(string cell)
    {
        Click(cell);
        Click("Buy");
    }

    /// <summary>
    /// The chest's panel opens once the server has answered, so it is waited for; the cards are
    /// skipped, since Collect comes after them.
    /// </summary>
    private void CollectChest()
    {
        ann.WaitFor<GetRewardPanel>();
        Host.WaitUntilQuiet();
        Click("Skip");
        Click("Collect");
    }

    private void Back()
    {
        Host.PressBack();
        Host.WaitUntilQuiet();
    }

    /// <summary>
    /// Waiting for rest means that the next click finds its button in place.
    /// </summary>
    private void Click(string name)
    {
        Host.Click(name);
        Host.WaitUntilQuiet();
    }
}
