/*
 * Drives the shop's offers and passes through a headless client against a test server, then
 * compares the screen with the player's stored data. All tests but one begin with EnterLobby,
 * which logs an account in, sets its diamonds to Purse and opens the main panel; the exception
 * launches a veteran account itself. Either way ann is assigned first, because Host, Diamonds,
 * Slot, Top and the other helpers read through it. Click and Back let the screen come to rest
 * around a press, so tests can list their steps in a row. Time passes only as far as a test moves
 * the date or steps the host.
 */
using Engine;
using Morvia.Game.Entity;
using Morvia.Game.EntityData;

namespace ZarnGame;

public sealed class PromotionRoadTests : IDisposable
{
    /// <summary>
    /// EnterLobby sets this balance, so expected diamonds can be written as Purse minus the prices
    /// paid.
    /// </summary>
    private const int Purse = 5000;

    /// <summary>
    /// xUnit creates the class anew for each test case, so a purchase or a moved date in one game
    /// cannot show up in the next.
    /// </summary>
    private readonly TestGame game = new();
    private TestPlayer ann = null!;

    private HeadlessHost Host => ann.Host;

    /// <summary>
    /// Read from ann.Stored, not from the client's own copy in ann.Data; the test of the booked
    /// price compares the two.
    /// </summary>
    private int Diamonds => ann.Stored.playerDBEntity!.AccountDiamond;

    /// <summary>
    /// Goes from the stored slot to its excel row, and by that row's timeLimitPriceID to the
    /// payment row, whose cashPaid is the price. The shop must already be in the stored table.
    /// </summary>
    private int DiscountedPrice => ann.Read(() => (int)PaymentExcelManager.Instance.GetDataByID(Slot("ForLuxuryPackage").excel!.timeLimitPriceID)!.cashPaid);

    private Type? Top => ann.Read(static () => OverlapUIManager.Instance.GetTopUIType());

    public void Dispose() => game.Dispose();

    [Fact]
    public void PassesAreBoughtAndTheirRewardsCollectedAndAllIsStillThereAfterARestart()
    {
        EnterLobby();
        // The account may have no entry for the item, which counts as 0; the last check then
        // measures the gain over this number.
        var hourglasses = ann.Stored.playerItems.GetValueOrDefault("Hourglass")?.itemNum ?? 0;

        Assert.True(HasHint(), "the passes invite who has never held one");
        Click("Pass", "MonthlyHourglass_0", "Buy");
        // The hint stays on after the purchase because a reward is waiting, and goes out once
        // Collect has been pressed.
        Assert.True(HasHint());
        Click("Collect");
        Assert.False(HasHint());
        Click("Subscription_0", "Buy");
        var hourglass = Slot("MonthlyHourglass");
        // Prices come from the stored slots, so a new price in the tables doesn't break the test.
        // The milestones are bought later, and their price is taken off only in the check after
        // the restart.
        var left = Purse - Slot("Subscription").priceQuantity - hourglass.priceQuantity;
        Assert.Equal((typeof(ShopPanel), left), (Top, Diamonds));
        Click("Milestones_0", "Buy");
        Host.Click(Host.Find<BuyingEventInfoPanel>().confirmButton);
        Host.WaitUntilQuiet();
        // This click needs no wait of its own, since Back waits for quiet before it presses.
        Host.Click(Host.Find<ItemInHighestEloRewardPop>().Object.GetComponentInChildren<ButtonAnimationComponent>()!.Object);
        Back();
        Click("Accumulated");
        Host.Click(Host.Find<ItemInAccumualtedRewardPop>().Object.GetComponentInChildren<ButtonAnimationComponent>()!.Object);
        Back();

        game.Restart();
        // ann goes on working after the restart, but the main panel has to be opened again before
        // its buttons can be clicked.
        ann.Do(static () => OverlapUIManager.Instance.ShowPanel<MainPanel>());
        Host.WaitUntilQuiet();
        Click("Pass");
        Host.FindText("Active");
        Host.FindText("Received");
        Host.FindText("29");
        // The first HighestEloReward entry is the one collected above, and its diamonds flow back
        // into the balance. With 3000 left, a price of 500 and a reward of 100, the check would
        // expect 2600.
        var milestone = game.Server.AmountOf(
            RewardType.diamond, static () => [MissionChainExcelManager.Instance.GetListOfEntityByType(EMissionChainType.HighestEloReward)![0].RewardID]);
        Assert.Equal(left - Slot("Milestones").priceQuantity + milestone, Diamonds);
        var daily = SubscriptionDetailExcelManager.Instance.GetDataByID("MonthlyHourglass")!.intParam1;
        // Two sources add up here: the quantity in the bought slot, and the detail row's intParam1
        // for the one time Collect was pressed.
        Assert.Equal(hourglasses + hourglass.itemList[0].quantity + daily, ann.Stored.playerItems["Hourglass"].itemNum);
        Assert.Equal([1], ann.Stored.playerReceiveAccumulatePayRecord!.Keys);

        bool HasHint() => ann.Read(static () => LobbyFeatures.Find("subscribe")!.HasHint);
    }

    /// <summary>The place is on both the poster's button and the one that buys.</summary>
    [Fact]
    public void ASlowDoubleClickOnThePassPosterOnlyOpensTheDetails()
    {
        EnterLobby();
        ann.Do(static () => OverlapUIManager.Instance.PopupDirectly<SubscriptionPromotePopup>());
        Host.WaitUntilQuiet();
        // The first press opens the details and the second lands on the same point of the new
        // popup. An untouched Purse shows that it bought nothing.
        Host.KeepClicking(Host.At(1060, 226), 2);
        Assert.Equal((typeof(SubscribeDetailPopup), Purse), (Top, Diamonds));
    }

    [Fact]
    public void ADiscountedPackageIsSoldFromItsPosterForThePriceShown()
    {
        EnterLobby();
        // The poster is opened from the request's callback, so it appears only after the answer;
        // the test waits for it before it looks for the price.
        ann.Do(static () => new TriggerShopSlotDiscountRequestAndResponseHandler(
            "ForLuxuryPackage", static _ => OverlapUIManager.Instance.PopupDirectly<DiceSkinPromotePopup>()).Send());
        ann.WaitFor<DiceSkinPromotePopup>();
        Host.WaitUntilQuiet();
        Host.FindText($"{DiscountedPrice}");

        Click("Buy");
        Host.Click(Host.Find<BuyingEventInfoPanel>().confirmButton);
        ann.WaitFor<GetRewardPanel>();
        Host.WaitUntilQuiet();
        Click("Skip", "Collect");

        Assert.Equal(typeof(MainPanel), Top);
        // A chest may add diamonds of its own, so the balance is only known within a range. With a
        // price of 1000 and a maxDiamond of 40, anything from 4000 to 4040 passes.
        var found = ann.Read(() => ChestInfoExcelManager.Instance.getDataByTypeTier("magic", ann.Data.playerDBEntity!.ArenaLV)!.maxDiamond);
        Assert.InRange(Diamonds, Purse - DiscountedPrice, Purse - DiscountedPrice + found);
        Assert.Contains("Ocean", ann.Stored.ownedDice!.Keys);
    }

    /// <summary>As after a discount that has ended while the response was on its way.</summary>
    [Fact]
    public void TheClientBooksThePriceThatTheServerHasTaken()
    {
        EnterLobby();
        ann.Do(static () => ConnectionController.Instance.SendTriggerShopSlotDiscountRequest("ForLuxuryPackage"));
        // Has to be worked out before the purchase, which changes the Diamonds it starts from.
        var left = Diamonds - DiscountedPrice;

        ann.Do(() =>
        {
            // Puts the client's clock 49 hours past the server's, so the client takes the discount
            // for ended while the server still grants it.
            TimeControl.SetServerDatetime(game.Server.Now.AddHours(49));
            var shop = ann.Data.GetShopByShopId("ForLuxuryPackage")!;
            new BuyShopItemRequestAndResponseHandler(shop.slotTable.Values.First(), shop.shopId).Send();
        });

        Assert.Equal((left, left), (Diamonds, ann.Data.playerDBEntity!.AccountDiamond));
    }

    [Fact]
    public void AChestThatAPackageAdvertisesByItsHeroIsExplainedOnThePosterOnly()
    {
        EnterLobby();
        ann.Do(static () =>
        {
            // The package is chosen on the popup's instance before it is shown, as PopupDirectly
            // is not told which one to advertise.
            OverlapUIManager.Instance.GetPopup<BasePromotePopup>().SetData("HeroChest");
            OverlapUIManager.Instance.PopupDirectly<BasePromotePopup>();
        });
        Host.WaitUntilQuiet();
        PressChest();
        Assert.Equal(typeof(BuyingChestInfoPanel), Top);
        Back();

        Click("Buy");
        PressChest();

        // The purchase panel is still on top, so the same press that explained the chest on the
        // poster opens nothing here.
        Assert.Equal(typeof(BuyingEventInfoPanel), Top);

        // Looks the list up anew at each call, so it meets the poster's items the first time and
        // the purchase panel's the second.
        void PressChest()
        {
            Host.Click(Host.Find<PackageItemList>().Object.GetComponentInChildren<SingleShopItem>()!.Object);
            Host.WaitUntilQuiet();
        }
    }

    /// <summary>
    /// Both price and expiry are passed to string.Format; the renewing text uses only {0} and the
    /// ending one only {1}.
    /// </summary>
    [Theory]
    [InlineData(true, "Renews for {0}")]
    [InlineData(false, "Ends on {1:yyyy/MM/dd}")]
    public void APlanPaidByPointCardTellsItsOwnTerms(bool isRenewing, string tip)
    {
        EnterLobby();
        var expiry = game.Server.Now.AddDays(9);
        // The container is created if the account has none, so the subscription can be added
        // either way.
        ann.Change(data => (data.subscriptionContainer ??= new()).AddOneSubscription(new()
        {
            paymentId = "subscription_first", billingType = InAppBillingType.PointCardPay, AutoRenewing = isRenewing, OrderId = "card",
            StartTime = game.Server.Now.Date, expireTime = expiry,
        }));

        Click("Pass", "Subscription_0");
        var price = Slot("Subscription").priceQuantity;
        Host.FindText($"Your pass was paid by point card. Each period costs {price}.");
        Host.FindText(string.Format(tip, price, expiry));
    }

    [Fact]
    public void ThePassMakesTheCrownChestAskForEveryHero()
    {
        EnterLobby();
        ann.Change(data => (data.subscriptionContainer ??= new()).AddOneSubscription(new()
        {
            paymentId = "subscription_first", OrderId = "pass", StartTime = game.Server.Now.Date, expireTime = game.Server.Now.AddDays(9),
        }));
        Click("Crown");

        // With the pass, a sentence takes the place of the hero pictures, so none of them may be
        // active.
        Assert.DoesNotContain(Host.Find<ChestInfoForCrownPanel>().imgCharList, static image => image.Object.Active);
        Host.FindText("Every hero counts for the crown");
        Click("Explain");
        Host.FindText("Deal damage in battles. With your Royal Pass, every hero counts.");
    }

    [Fact]
    public void TheSaleHintLeadsToItsShopAndGoesWhenTheBonusEnds()
    {
        EnterLobby();
        Assert.False(Host.IsShown("Sale"));
        ann.Do(static () => new TutorialCheatRequestAndResponseHandler(Tutorial_NewbieShopBonus_CheatGOP.FLAG_NAME, skipFlag: true).Send());
        ann.WaitFor<TripleDiamondPopup>();
        Back();
        Click("Sale");
        Host.Find("RegularDiamond01_1");
        Back();

        game.MoveDate(TimeSpan.FromDays(2));
        // Two frames are run after the date has moved, so the lobby can take the hint down before
        // it is looked for.
        Host.Step(2);

        Assert.False(Host.IsShown("Sale"));
    }

    [Fact]
    public void TheArenaBoxLeadsToItsOfferAndBack()
    {
        EnterLobby();
        OpenArenaBox("ArenaUp3", arena: 3);
        Assert.True(Host.Find<LevelUpEventShopInArenaInfoPanel>().Object.GetComponentInChildren<ShopItemContent_Chest>()!.HasItem);

        Click("ToOffer");
        Host.Find<ArenaLvUpContent>();
        Back();

        Assert.Equal(typeof(ArenaLevelUpInfoPanel), Top);

        // Whoever goes on from the shop doesn't meet the box again.
        Click("ToOffer");
        Click("ShopPanel/container/NewBottomBar/CardsTab");
        Back();
        // The first Back is answered inside the shop and the second leads to the lobby; the box
        // must turn up at neither step.
        Assert.Equal(typeof(ShopPanel), Top);
        Back();
        Assert.Equal(typeof(MainPanel), Top);
    }

    [Fact]
    public void TheArenaBoxGoesWhenItsOfferIsBoughtOrOver()
    {
        EnterLobby();
        OpenArenaBox("ArenaUp3", arena: 3);
        Assert.True(Host.IsShown("ToOffer"));
        // Bought by a request sent behind the open box, so the button has to disappear while the
        // box stays on the screen.
        ann.Do(() => new BuyShopItemRequestAndResponseHandler(ann.Data.GetShopByShopId("ArenaUp3")!.slotTable.Values.First(), "ArenaUp3").Send());
        ann.WaitForAnswers();
        Host.Step(2);
        Assert.False(Host.IsShown("ToOffer"));
        Back();

        OpenArenaBox("ArenaUp4", arena: 4);
        Assert.True(Host.IsShown("ToOffer"));
        // Moves on by the same duration that OpenArenaBox gave the offer, which brings it to its
        // end while the box is open.
        game.MoveDate(OfferStep.OfferDuration);
        Host.Step(2);
        Assert.False(Host.IsShown("ToOffer"));
    }

    [Fact]
    public void PersonalOffersCountEachShowingOnceAndRestLongerAfterIt()
    {
        EnterLobby();
        // The first showing is followed by one day of rest and the second by two. In the second
        // round the offer is still not due after 1.9 days. In the first, 0.9 days are too few, and
        // the 0.2 added make 1.1, so the next round's opening check finds it due.
        foreach (var restingDays in (int[])[1, 2])
        {
            Assert.True(IsDue());
            ann.Do(static () => OverlapUIManager.Instance.GetPopup<BaseGiftPromotePopup>().SetData(BaseGiftPromotePopup.GetSortedPackageList(out _)));
            ann.Do(static () => OverlapUIManager.Instance.PopupDirectly<BaseGiftPromotePopup>());
            Host.WaitUntilQuiet();
            // Looking into a package and going back brings the same poster up again. That return
            // must not count as another showing, or the rest after it would be too long. The
            // second Back leaves the poster.
            Host.Click(Host.Find<ShopSlot_Packages>().Object);
            Back();
            Back();
            game.MoveDate(TimeSpan.FromDays(restingDays - 0.1));
            Assert.False(IsDue());
            game.MoveDate(TimeSpan.FromDays(0.2));
            Host.WaitUntilQuiet();
        }

        bool IsDue() => ann.Read(static () => PersonalOffers.IsPauseOver(ClientDataController.Instance.fromServerData.playerData));
    }

    [Fact]
    public void TheLobbyBringsUpEachOfferOnceWithARestBetweenThem()
    {
        // Doesn't use EnterLobby, because it needs another account stage.
        ann = game.Launch(AccountStage.Veteran);
        ann.WaitFor<MainPanel>();
        ann.Change(static data =>
        {
            data.ClearFlag(PlayerData.SkipFirstVisits);
            data.ClearFlag("PayRankPromoted");
        });
        Type[] expected =
        [
            typeof(MainPanel), typeof(PayRankPromotePopup), typeof(RookiesPromotePopup), typeof(TripleDiamondPopup), typeof(DiceSkinPromotePopup),
            typeof(GuildSharePromotePopup), typeof(SubscriptionPromotePopup), typeof(KorrinelSkinPromotePopup), typeof(BasePromotePopup),
            typeof(BaseGiftPromotePopup), typeof(MainPanel),
        ];
        // Each round rechecks for the next screen, puts it away and lets 21 minutes pass. A
        // further recheck must then still find the lobby. MainPanel stands at both ends of the
        // list: nothing may come at the very start, nor after the last offer.
        foreach (var screen in expected)
        {
            Assert.Equal(screen, TopAfterRecheck());
            // Some come only once, so a press beside them must not lose them.
            if (screen != typeof(MainPanel) && screen != typeof(BaseGiftPromotePopup))
            {
                Host.WaitUntilQuiet();
                Host.Click(Host.At(4, 4));
                Host.WaitUntilQuiet();
                Assert.Equal(screen, Top);
            }
            if (screen != typeof(MainPanel)) Back();
            game.MoveDate(TimeSpan.FromMinutes(21));
            // No offer follows another popup before the player comes back to the lobby.
            if (screen != typeof(MainPanel)) Assert.Equal(typeof(MainPanel), TopAfterRecheck());
            // Leaving for another panel and coming back is what allows the next round's recheck to
            // bring up the next offer.
            ann.Do(static () => OverlapUIManager.Instance.ShowPanel<UnionPanel>());
            ann.Do(static () => OverlapUIManager.Instance.ShowPanel<MainPanel>());
        }

        ann.Do(static () => OverlapUIManager.Instance.ShowPanel<ShopPanel>().SetLastAction(EShopPanelAction.GoToDiamond));
        // The tip of the shop's first visit comes first, and ends with a key.
        Host.Wait(2);
        Host.PressBack();
        Host.Wait(2);
        Assert.True(ann.Stored.HasFlag("MentionDiamond"));

        // Runs the recheck by hand instead of waiting for the game to do it, then gives a popup
        // 0.6 to open before reading the top.
        Type? TopAfterRecheck()
        {
            ann.Do(TutorialRuntimeManager.StaticRecheckTutorial);
            Host.Wait(0.6);
            return Top;
        }
    }

    /// <summary>
    /// Takes the slot under key 0 and throws if the shop isn't in the stored table, so the offer
    /// must have been created before.
    /// </summary>
    private ShopSlotDBEntity Slot(string shop) => ann.Stored.shopRefreshTable![shop].slotTable[0];

    /// <summary>As after a battle that has brought the offer.</summary>
    private void OpenArenaBox(string offer, int arena)
    {
        // The offer is written straight into the server's data, which the client doesn't know yet.
        // The shop request fetches it, and its answer has to be in before the box opens, or the
        // box would find no offer to lead to.
        game.Server.Change(ann.Key, data => data.shopRefreshTable![offer] =
            game.Server.Get<Shops>().CreateOffer(data, ShopMainExcelManager.Instance.GetDataByID(offer)!, OfferStep.OfferDuration)!);
        ann.Do(static () => new GetShopItemRequestAndResponseHandler().Send());
        ann.WaitForAnswers();
        ann.Do(() => ArenaLevelUpInfoPanel.Open(arena, null));
        Host.WaitUntilQuiet();
    }

    private void EnterLobby()
    {
        ann = game.LogIn(AccountStage.WeekOld);
        ann.Change(static data => data.playerDBEntity!.AccountDiamond = Purse);
        ann.Do(static () => OverlapUIManager.Instance.ShowPanel<MainPanel>());
        Host.WaitUntilQuiet();
    }

    /// <summary>
    /// Waits before the press as well, so that it goes to the screen the last step has led to and
    /// not to one still on its way out.
    /// </summary>
    private void Back()
    {
        Host.WaitUntilQuiet();
        Host.PressBack();
        Host.WaitUntilQuiet();
    }

    /// <summary>
    /// Waits after each name, so a later name may belong to a screen that an earlier one opens: in
    /// "Pass", "Subscription_0" the second button is on the screen behind the first.
    /// </summary>
    private void Click(params string[] names)
    {
        foreach (var name in names)
        {
            Host.Click(name);
            Host.WaitUntilQuiet();
        }
    }
}
