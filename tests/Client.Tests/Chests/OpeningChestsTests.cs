/*
 * Opens chests through the real lobby against a real server and compares what the reveal shows
 * with what the account receives. A chest either waits in the lobby for its countdown, key or
 * diamonds, or is granted by the server and opens by itself. The reveal then runs from page to
 * page by clicks until its summary, where Collect leads back to the lobby. ann.Stored is the
 * server's record and ann.Data the client's copy; several tests check both. Clicks are followed by
 * a wait for quiet, except where hasty clicking or an interruption is the subject.
 */
using Engine;
using Morvia.Game.Entity;
using static ZarnGame.Client.GetRewardPanel;

namespace ZarnGame;

public sealed class OpeningChestsTests : IDisposable
{
    private readonly TestGame game = new();
    private readonly TestPlayer ann;

    public OpeningChestsTests()
    {
        ann = game.LogIn(AccountStage.WeekOld);
        ShowLobby();
    }

    private HeadlessHost Host => ann.Host;

    /// <summary>The second chest's.</summary>
    private TimeSpan Wait => ann.Read(static () => ChestMainExcelManager.Instance.GetDataByID("silver")!.requireTime);

    /// <summary>
    /// The price of the full waiting time, so it fits a chest whose countdown has not started or
    /// has only just begun.
    /// </summary>
    private int Price => ann.Read(() => WaitingTime.PriceOf(Wait));

    /// <summary>
    /// Instance is the panel's own, brought in by the static using above.
    /// </summary>
    private GetRewardPanel Reveal => ann.Read(static () => Instance);

    public void Dispose() => game.Dispose();

    [Fact]
    public void AChestCountsDownWhileTheGameIsClosedAndGivesWhatItShows()
    {
        Click("Chest1");
        Click("Operate");
        Click("Chest2");
        // The first chest is already counting down, so the second can be put in line behind it. It
        // must start when the first is done, without a further click.
        Click("Second");
        Host.FindText("Next up");
        ann.Quit();
        // The hour passes while the client is closed, and the server restarts as well, so the
        // countdown has to come from stored times and not from a running timer.
        game.Server.MoveDate(TimeSpan.FromHours(1));
        game.Server.Restart();
        ann.Restart();
        ShowLobby();
        var before = ann.Stored;

        Click("Chest1");
        var shown = ClickThrough();
        Collect();

        var after = ann.Stored;
        // One chest is left, and it is counting down although nobody started it: it moved up when
        // the first had finished.
        Assert.True(Assert.Single(after.playerChest!.Values).IsCountingDown);
        Assert.InRange(shown.Count, 3, 6);
        // Each reward is compared with the whole change of the money or of its card. That holds as
        // long as neither comes up twice in the chest; the test with two chests groups them for
        // this reason.
        Assert.All(shown, reward => Assert.Equal(reward.quantity, reward.rewardType == FinalRewardType.Money
            ? after.playerDBEntity!.AccountMoney - before.playerDBEntity!.AccountMoney
            : after.GetCurrentCardPiece(reward.intParam) - before.GetCurrentCardPiece(reward.intParam)));
    }

    [Fact]
    public void ADoubleClickPaysTheShownDiamondsOnceAndEscapeCollectsOnce()
    {
        var diamonds = ann.Stored.playerDBEntity!.AccountDiamond;
        Click("Chest1");
        Click("Operate");
        Click("Chest2");
        // With the first chest counting down, this button offers the second for diamonds. Its own
        // countdown has not begun, so the full price must be shown.
        Click("Operate");
        Host.FindText($"Open this chest now? Price in diamonds: {Price}");
        // The rightmost button is the one that confirms. Its middle is taken once as a point, so
        // the second click hits the same place even when the popup has gone.
        var confirm = HeadlessHost.MiddleOf(
            Host.Find<TwoButtonPopUpPanel>().Object.GetComponentsInChildren<ButtonAnimationComponent>().MaxBy(button => button.Transform.Position.X)!.Object);
        Host.Click(confirm);
        Host.Click(confirm);
        Host.WaitUntilQuiet();

        // Back is pressed before the summary, where it must not end the reveal, and twice after
        // it, where the second press must not collect again.
        Host.PressBack();
        Click("Skip");
        Host.PressBack();
        Host.PressBack();
        ann.WaitForAnswers();

        // The account begins with two chests, so one payment and one remaining chest prove that
        // neither the double click nor the repeated Back counted twice.
        Assert.Equal((diamonds - Price, 1), (ann.Stored.playerDBEntity!.AccountDiamond, ann.Stored.playerChest!.Count));
    }

    /// <summary>As if the request had been under way for half an hour, in which the price has fallen.</summary>
    [Fact]
    public void TheClientBooksTheDiamondsThatTheServerHasTaken()
    {
        // Worked out before the countdown starts, at the price that the server will take.
        var left = ann.Stored.playerDBEntity!.AccountDiamond - Price;
        Click("Chest2");
        Click("Operate");
        ann.Do(() =>
        {
            var chest = ann.Data.playerChest!.Values.Single(static chest => chest.IsCountingDown);
            // With its clock half an hour behind, the client sees more waiting time left than the
            // server does and would reckon a higher price. Both must still end at the same sum, so
            // the client has to book what the answer says.
            TimeControl.SetServerDatetime(game.Server.Now.AddMinutes(-30));
            ConnectionController.Instance.SendOpenChestByDiamondRequest(chest.Key);
        });

        Assert.Equal((left, left), (ann.Stored.playerDBEntity!.AccountDiamond, ann.Data.playerDBEntity!.AccountDiamond));
    }

    [Fact]
    public void AnOpenInfoPanelFollowsTheCountdownToItsEnd()
    {
        var diamonds = ann.Stored.playerDBEntity!.AccountDiamond;
        Click("Chest2");
        Click("Operate");
        Click("Chest2");
        // Leaves 119.5 minutes on the countdown. The panel drops the half minute and reads 1h 59m,
        // and the price for that time is 20.
        game.MoveDate(Wait - TimeSpan.FromMinutes(119.5));
        Host.Step(2);
        Host.FindText("Ready in 1h 59m");
        Assert.Equal("20", Host.Find<ChestInfoPanel>().requireResText.Content);

        // Two hours are more than the 119.5 minutes left, so the countdown is over, and the next
        // click opens the chest without a price.
        game.MoveDate(TimeSpan.FromHours(2));
        // The panel closes by itself.
        Host.WaitUntilQuiet();
        Click("Chest2");
        ann.WaitFor<GetRewardPanel>();

        Assert.Equal(diamonds, ann.Stored.playerDBEntity!.AccountDiamond);
    }

    [Fact]
    public void ChosenAndChangedCardsAreGrantedAndTheCallbackRunsAfterTheLastChest()
    {
        var before = ann.Stored;
        var callbacks = 0;
        Grant("select", "change");
        // The callback is handed over with the first chest, yet it may run only after the second
        // has been collected as well.
        ann.Do(() => ConnectionController.Instance.SendOpenChestRequest(ann.Data.ChestBeingOpened!.Key, () => callbacks++));

        var taken = ClickThrough();
        // Collects the first chest, which leads to the second instead of the lobby. The callback
        // count must still be 0 here.
        Click("Collect");
        Assert.Equal(0, callbacks);
        Click("Skip");
        var card = Reveal.changeCardFinalPanel.Cards[0];
        // Swaps the card in the first place twice. The click beside it puts the new card away
        // before the next swap.
        for (var change = 0; change < 2; change++)
        {
            Host.Click(card.Object);
            Host.WaitUntilQuiet();
            ClickBeside();
        }
        // The list of candidates begins with the card first shown, so after two swaps the one at
        // index 2 must be lying there.
        Assert.Equal(card.singleCard.CardIds()[2], card.card.face.Reward.intParam);
        taken.AddRange(Reveal.changeCardFinalPanel.Cards.Select(small => small.card.face.Reward));
        Click("Keep");
        Collect();

        Assert.Equal(1, callbacks);
        var after = ann.Stored;
        // Both chests may hold the same card, so amounts are summed by card before they are
        // compared. For example, 5 and 3 pieces of one card must raise the record by 8. Rewards
        // with intParam 0 name no card and are left out.
        Assert.All(taken.Where(reward => reward.intParam != 0).GroupBy(reward => reward.intParam), same =>
            Assert.Equal(same.Sum(reward => reward.quantity), after.GetCurrentCardPiece(same.Key) - before.GetCurrentCardPiece(same.Key)));
    }

    [Fact]
    public void AWonChestArrivesInTheFirstFreeSlotAndTheMasterKeyMakesAllChestsReady()
    {
        var won = game.Server.Run(() =>
        {
            var account = game.Server.Server.Accounts[ann.Key];
            // Give puts the chest into the server's table without an event, unlike GiveWithEvent
            // in Grant. The test itself hands it to the client further down.
            return game.Server.Get<ChestTable>().Give(account, ChestRewardFunction.CreateNewChest_GiveSpecialChest("gold", 3, account.Data));
        });
        ann.Change(data => data.playerItems["MasterKey"] = new() { PlayerKey = ann.Key, ItemID = "MasterKey", itemNum = 1 });
        var slots = Host.Find<FourChestsInMain>().fourChests;
        ann.Do(() =>
        {
            // A clone is passed, so that client and server do not change one shared object. The
            // chest is saved as one to fade in before the list is updated, and that update must
            // not show it early.
            MainPanel.Loaded!.SaveFadeInChest([ProtoBuf.Serializer.DeepClone(won)]);
            MainPanel.Loaded!.OnShowOver();
            ConnectionController.Instance.UpdateChestList();
        });
        Host.Step(2);
        // Two steps later the third slot is still empty, because the chest is only now on its way
        // in. Once all is quiet it lies there without a glow.
        Assert.Null(slots[2].myChest);
        Host.WaitUntilQuiet();
        Assert.Equal((won.Key, false), (slots[2].myChest!.Key, slots[2].GlowChestObject.Active));

        ann.Do(static () => new UsePlayerItemRequestAndResponseHandler("MasterKey", 1).Send());
        Host.WaitUntilQuiet();

        // Three chests are ready, the new one among them, and the fourth slot is empty.
        Assert.Equal([true, true, true, false], slots.Select(slot => slot.CountFinishBotPanel.ActiveInHierarchy));
    }

    [Fact]
    public void TheMasterKeyAlsoOpensAWonChestThatTheLobbyHasYetToShow()
    {
        ann.Change(data => data.playerItems["MasterKey"] = new() { PlayerKey = ann.Key, ItemID = "MasterKey", itemNum = 1 });
        var won = game.Server.Run(() =>
        {
            var account = game.Server.Server.Accounts[ann.Key];
            return game.Server.Get<ChestTable>().Give(account, ChestRewardFunction.CreateNewChest_GiveSpecialChest("gold", 3, account.Data));
        });
        ann.Do(() =>
        {
            // The chest waits to be shown, and the key is used in the same action, before the
            // lobby could bring it in. The client must mark it as ready nonetheless.
            MainPanel.Loaded!.SaveFadeInChest([ProtoBuf.Serializer.DeepClone(won)]);
            new UsePlayerItemRequestAndResponseHandler("MasterKey", 1).Send();
        });

        Assert.True(ann.Read(() => ann.Data.playerChest![won.Key].IsChestCountComplete));
    }

    [Fact]
    public void ACutThatEndsTheCountdownOpensTheChestAndItsCardsCanBeInspected()
    {
        Click("Chest2");
        Click("Operate");
        // Leaves about 20 minutes, little enough for the cut behind the button Second to end the
        // countdown, which must open the chest straight away.
        game.MoveDate(Wait - TimeSpan.FromMinutes(20));
        Host.WaitUntilQuiet();
        Click("Chest2");
        Click("Second");
        ann.WaitFor<GetRewardPanel>();
        Host.WaitUntilQuiet();
        Click("Skip");

        Host.Click(Reveal.totalFinalPanel.populateAllSlotsPlace.GetChild(1).Object);
        // The card's panel has to lie at least two orders above the reveal; a difference of one is
        // not enough.
        Assert.True(ann.WaitFor<CardInfoPanel>().getNowCanvasOrder() > Reveal.getNowCanvasOrder() + 1);
        Host.PressBack();
        Host.WaitUntilQuiet();
        Collect();

        Assert.Single(ann.Stored.playerChest!);
    }

    [Fact]
    public void ClickingAsFastAsPossibleReachesTheSummary()
    {
        Grant("magic");
        ann.WaitFor<GetRewardPanel>();
        // Clicks without any wait in between. The limit of 300 ends the loop if the reveal gets
        // stuck, and Collect would then find no summary.
        for (var click = 0; click < 300 && Reveal.myState != ChestState.FinishPage; click++) Host.Click(Host.At(960, 680));
        Host.WaitUntilQuiet();
        Collect();

        Assert.Null(ann.Stored.ChestBeingOpened);
    }

    /// <summary>The place is that of a card which can be taken or swapped.</summary>
    [Theory]
    [InlineData("select", ChestState.ChooseSelectableCard)]
    [InlineData("change", ChestState.ShowChangablePage)]
    public void WhoeverClicksOnThroughAChestTakesNoCardUnread(string type, ChestState choice)
    {
        Grant(type);
        ann.WaitFor<GetRewardPanel>();
        // Sixty clicks carry on well past the point where the choice appears. The reveal must stop
        // there, though the clicks go on landing on one of the cards.
        Host.KeepClicking(Host.At(520, 700), 60);
        Assert.Equal(choice, Reveal.myState);
    }

    [Fact]
    public void WhoeverClicksTheNewCardAwaySwapsNoOther()
    {
        Grant("change");
        ann.WaitFor<GetRewardPanel>();
        Host.WaitUntilQuiet();
        Click("Skip");
        var page = Reveal.changeCardFinalPanel;
        var swaps = page.remainChangeTime;
        // The first click swaps the card, and the following ones fall on the new card that is
        // being shown. Putting that away must not start another swap, so of ten clicks just one
        // costs a change.
        Host.KeepClicking(HeadlessHost.MiddleOf(page.Cards[0].Object), 10);
        Assert.Equal((true, swaps - 1), (page.IsActiveAndEnabled, page.remainChangeTime));
    }

    [Fact]
    public void CardsThatTheRecordsHoldAlreadyArentCountedTwice()
    {
        int[] cards = [.. ann.Data.playerCard!.Keys.Take(2)];
        var pieces = cards.Select(static card => new SingleFinalRewardData { rewardType = FinalRewardType.SpecificCard, intParam = card, quantity = 500 });
        FinalRewardData rewards = new() { rewards = [.. pieces] };
        // The rewards are booked before they are shown, and isApplied tells the reveal so. It must
        // then show the records as they are.
        ann.Change(data => new ApplyFinalRewardGOP(rewards).execute(data));
        ann.Do(() => ShowRewards(rewards, isApplied: true));
        ann.WaitFor<GetRewardPanel>();
        Host.WaitUntilQuiet();
        Click("Skip");
        Host.WaitUntilQuiet();

        var texts = Reveal.totalFinalPanel.Object.GetComponentsInChildren<Text>().Select(static text => text.Content).ToList();
        // With 100 pieces before, the text must start with 600/ and not 1100/. The slash belongs
        // to the comparison, so that 60 would not be found in 600.
        Assert.All(cards, card => Assert.Contains(texts, text => text.StartsWith($"{ann.Data.playerCard![card].CardPiece}/", StringComparison.Ordinal)));
    }

    /// <summary>The four messages are the open request, its answer, the finish request and its answer.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void ALostMessageNeitherLosesNorDoublesTheChest(int lost)
    {
        var chest = Grant("gold")[0];
        // What the account must hold in the end, taken from the chest's own single entry of money.
        var gold = ann.Stored.playerDBEntity!.AccountMoney + chest.intermediateRewardTable.Single(entry => entry.rewardType == IntermediateRewardType.money)
            .quantity;
        var seen = 0;
        // The counter goes up with every message, so just the one with the chosen number is cut
        // and what is sent again gets through.
        ann.Links.CutWhen = (_, _) => seen++ == lost;

        // Presses on once a second, as a player would, for at most 60 seconds. Ending needs both
        // the record cleared and the reveal closed, since either may come first.
        for (var second = 0; second < 60 && (ann.Data.ChestBeingOpened != null || Reveal.IsOpen); second++)
        {
            Host.Wait(1);
            ann.Do(static () => Instance.OnClick_Skip());
            ann.Do(static () => Instance.Onclick_FinishOpen());
        }
        WaitForLobby();

        // Shows that the message to be lost was really reached; otherwise the test would pass
        // without a cut.
        Assert.True(seen > lost);
        Assert.Equal((gold, gold), (ann.Stored.playerDBEntity!.AccountMoney, ann.Data.playerDBEntity!.AccountMoney));
    }

    [Fact]
    public void ARevealThatWasInterruptedByQuittingBeginsAgain()
    {
        Grant("gold");
        ann.WaitFor<GetRewardPanel>();
        // Nothing was collected, so the server still holds the chest as being opened, and the
        // lobby must begin its reveal again.
        ann.Restart();
        ShowLobby();
        ann.WaitFor<GetRewardPanel>();
        ClickThrough();
        Collect();

        Assert.Null(ann.Stored.ChestBeingOpened);
    }

    [Fact]
    public void ARevealThatGaveWayToAnotherScreenComesBackInTheLobby()
    {
        Grant("gold");
        ann.WaitFor<GetRewardPanel>();
        // Another screen closes the reveal halfway. Going back to the lobby has to bring it up
        // once more, with the chest still to be collected.
        ann.Do(static () => OverlapUIManager.Instance.ShowPanel<DoubleNewMatchMakingPanel>());
        Host.Wait(1);
        Assert.False(Reveal.IsOpen);
        Host.PressBack();

        ann.WaitFor<GetRewardPanel>();
        ClickThrough();
        Collect();
        Assert.Null(ann.Stored.ChestBeingOpened);
    }

    /// <summary>The battle begins while the chest falls, shakes, shows a card, or waits for a choice.</summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 0.1)]
    [InlineData(2, 2)]
    [InlineData(3, 2)]
    public void ARevealThatABattleInterruptedBeginsAgainAfterIt(int clicks, double seconds)
    {
        Grant("select");
        ann.WaitFor(() => Host.IsShown("GetRewardPanel/container"), "the reveal");
        for (var click = 0; click < clicks; click++)
        {
            // The wait comes before the click and not after it, so the last click is followed by
            // the given seconds alone. With 0.1 the interruption falls into the movement that the
            // click started; with 2 it finds the reveal further on.
            Host.WaitUntilQuiet();
            Host.Click(Host.At(80, 540));
        }
        Host.Wait(seconds);
        // These two calls are what a battle's beginning and end do to the screens: the first puts
        // them away, the second restores them.
        ann.Do(static () => OverlapUIManager.Instance.SaveComebackUIPanel());
        Host.Wait(1);
        ann.Do(static () => OverlapUIManager.Instance.LoadComebackUIPanel());

        ClickThrough();
        Collect();

        Assert.Null(ann.Stored.ChestBeingOpened);
    }

    /// <summary>As after a reconnect, which closes a reveal that waits for its last answer.</summary>
    [Fact]
    public void GainsAreBookedAlsoWhenTheRevealHasClosedBeforeTheAnswer()
    {
        var chest = Grant("gold")[0].chestBaseData.Key;
        ann.WaitFor(() => Host.IsShown("GetRewardPanel/container"), "the reveal");
        ClickThrough();
        var money = ann.Data.playerDBEntity!.AccountMoney;
        ann.Do(() =>
        {
            // Closing and sending happen in one action, so the answer is bound to find the reveal
            // closed. The money must be booked from the answer and not by the panel.
            Instance.Close();
            ConnectionController.Instance.SendFinishOpenChestRequest(chest, null, storeRewardToMain: true);
        });

        Assert.InRange(ann.Data.playerDBEntity!.AccountMoney, money + 1, int.MaxValue);
    }

    [Fact]
    public void RewardsThatComeUpWhileABattlesResultGoesOutStayOnTop()
    {
        ann.Do(static () =>
        {
            // Sets up the end of a battle by hand, with the credits as the popup that goes out.
            // The rewards come up in the same action, so the outgoing popup must not take them
            // along or cover them.
            OverlapUIManager.Instance.SaveComebackUIPanel();
            var result = OverlapUIManager.Instance.PopupDirectly<CreditsPopup>()!;
            BattleBridgeController.Instance.FinishBattle(result, Callback_NextGame: null, showMainImmediately: true);
            ShowRewards(new FinalRewardData { rewards = [new() { rewardType = FinalRewardType.Money, quantity = 50 }] });
        });
        Host.Wait(2);

        Assert.Same(Reveal, ann.Read(static () => OverlapUIManager.Instance.currentPopup));
        ClickThrough();
        Collect();
        WaitForLobby();
    }

    [Fact]
    public void ARefusedChestClosesTheRevealAndIsNotTriedAgain()
    {
        var chest = Grant("gold")[0].chestBaseData;
        // Taken from the server after the client has learned of it, so the client's request to
        // open it is refused.
        game.Server.Run(() => game.Server.Get<ChestTable>().Remove(chest.Key));

        ann.WaitFor(() => Host.IsShown("GetRewardPanel/container"), "the reveal");
        WaitForLobby();
        // Two more seconds give a second attempt time to appear. Afterwards the reveal must be
        // closed and no command may be waiting.
        Host.Wait(2);

        Assert.True(ann.Read(static () => ConnectionController.Instance.commandCanRunImmediately && !Instance.IsOpen));
    }

    /// <summary>
    /// Has the server roll one chest for each type and give them with an event, then waits until
    /// the client has them all. Returns the rolls in the order of the types.
    /// </summary>
    private List<IntermediateChestDBGroup> Grant(params string[] types)
    {
        // Holds the lobby back, which would open the chests at once.
        ann.Do(static () => ConnectionController.Instance.HoldActions());
        var rolls = game.Server.Run(() => types.Select(type =>
        {
            var account = game.Server.Server.Accounts[ann.Key];
            var roll = ChestRewardFunction.CreateNewChest_FromPreset(type, 3, account.Data);
            game.Server.Get<ChestTable>().GiveWithEvent(account, roll);
            // ToList makes the rolls while still on the server's side. A lazy Select would roll
            // later, and anew each time the result is read.
            return roll;
        }).ToList());
        // The chests are given in order, so when the last one has arrived the others have too.
        ann.WaitFor(() => ann.Data.playerChest!.ContainsKey(rolls[^1].chestBaseData.Key), "the chests");
        ann.Read(static () =>
        {
            ConnectionController.Instance.RunAction();
            return true;
        });
        return rolls;
    }

    /// <summary>Clicks until the summary, takes the right card of every choice, and returns what was shown.</summary>
    private List<SingleFinalRewardData> ClickThrough()
    {
        List<SingleFinalRewardData> shown = [];
        Host.WaitUntilQuiet();
        // The click at the start leads to the first card, and the one after each round moves on
        // from a card already noted.
        for (ClickBeside(); Reveal.myState != ChestState.FinishPage; ClickBeside())
        {
            // Stops a reveal that never reaches its summary; no chest here shows more than 13
            // cards.
            Assert.InRange(shown.Count, 0, 12);
            var isChoice = Reveal.myState == ChestState.ChooseSelectableCard;
            if (isChoice)
            {
                // A click beside the cards must not choose one, so the state has to be the same
                // after it. The right card is then taken by a click on its face.
                ClickBeside();
                Assert.Equal(ChestState.ChooseSelectableCard, Reveal.myState);
                Host.Click(Reveal.selectFinalPanel.rightPanel.face.Object);
            }
            // Noted before the next click, which puts another reward on the same panel.
            shown.Add(isChoice ? Reveal.selectFinalPanel.rightPanel.face.Reward : Reveal.singleFinalPanel.face.Reward);
        }
        return shown;
    }

    private void Collect()
    {
        Click("Collect");
        WaitForLobby();
    }

    private void Click(string name)
    {
        Host.Click(name);
        Host.WaitUntilQuiet();
    }

    /// <summary>
    /// Clicks near the left edge, away from the cards, which moves the reveal on without choosing
    /// or swapping anything.
    /// </summary>
    private void ClickBeside()
    {
        Host.Click(Host.At(80, 540));
        Host.WaitUntilQuiet();
    }

    private void ShowLobby()
    {
        ann.Do(static () => OverlapUIManager.Instance.ShowPanel<MainPanel>());
        Host.WaitUntilQuiet();
    }

    private void WaitForLobby()
    {
        // HasInstance is asked first, so the wait can go on while there is no manager yet.
        ann.WaitFor(static () => OverlapUIManager.HasInstance && OverlapUIManager.Instance.GetTopUIType() == typeof(MainPanel), "the lobby");
        Host.WaitUntilQuiet();
    }
}
