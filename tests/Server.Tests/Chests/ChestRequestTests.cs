/*
 * Sends chest requests from a logged-in client to a test server and checks the result codes, the
 * stored chests and the balances that follow. A chest goes from its countdown to being opened and
 * then finished, and the tests ask for steps too early as well as in their turn. xUnit builds a
 * new instance for each test case, so the server, the player and the chests are not shared between
 * cases. The helpers at the end put a chest straight into the account, send the usual requests and
 * reduce the answers to plain keys and card ids.
 */
using static ZarnGame.GameOPResultCode;

namespace ZarnGame;

public sealed class ChestRequestTests : IDisposable
{
    private readonly TestServer server = new();
    private readonly TestClient ann;

    public ChestRequestTests() => ann = server.LogIn();

    public void Dispose() => server.Dispose();

    [Fact]
    public void AChestCountsDownWhileTheServerIsOffAndGivesWhatItShowedOnce()
    {
        // The balance is read before the chest pays out, because the last comparison adds only the
        // reward to it.
        int key = Give("silver"), gold = ann.Player.AccountMoney;
        Assert.Equal(ChestNotOpenningError, ann.Refusal(new OpenChestRequest(key)));
        ann.Do(new ChestStartCountDownRequest(key));
        Assert.Equal(ChestCountDownNotFinishError, ann.Refusal(new OpenChestRequest(key)));
        // Finishing is refused with the code for a chest that isn't opening, even though its
        // countdown runs: only an opened chest can be finished.
        Assert.Equal(ChestNotOpenningError, ann.Refusal(new FinishOpenChestRequest(key)));

        server.MoveDate(WaitFor("silver"));
        // Once the whole wait has passed there is no time left to buy, so diamonds are refused
        // instead of being spent for nothing.
        Assert.Equal(ChestCountDownFinishError, ann.Refusal(new OpenChestByDiamondRequest(key)));
        var shown = FinalRewardFunction.GetFromChest(Open(key), null)!;
        server.Restart();
        ann.Reconnect();

        // The chest is opened a second time after the restart. Equal texts show that its content
        // was stored when it was rolled and isn't rolled again on opening.
        Assert.Equal(shown.GetDisplayString(), FinalRewardFunction.GetFromChest(Open(key), null)!.GetDisplayString());
        Assert.Equal(shown.GetDisplayString(), Finish(key).GetDisplayString());
        // This relies on the first reward of a silver chest being its coins, and on no other
        // reward adding to the balance.
        Assert.Equal(gold + shown.rewards[0].quantity, ann.Player.AccountMoney);
        Assert.Equal(CantFindChestError, ann.Refusal(new FinishOpenChestRequest(key)));
    }

    [Fact]
    public void TheQueueMovesUpByTheTimeThatIsCutOrBought()
    {
        int first = Give("gold"), second = Give("silver"), third = Give("silver");
        var start = server.Now;
        // Nothing counts down yet, so the chest could start at once and a place in the queue is
        // refused.
        Assert.Equal(Subscription_NoNeedToReserveError, ann.Refusal(Reserve(second)));
        ann.Do(new ChestStartCountDownRequest(first));
        Assert.Equal(OtherChestIsCountingDown, ann.Refusal(new ChestStartCountDownRequest(second)));
        ann.Do(Reserve(second));
        Assert.Equal(Subscription_QueuedChestReachMaxError, ann.Refusal(Reserve(third)));
        Assert.Equal(Subscription_NoThatPrivilegeError, ann.Refusal(new ReserveOpenChestRequest(third, ReserveChestResourceType.Priviledge)));
        // The time of a chest that only waits in the queue can't be cut; the chest ahead of it has
        // to be cut instead.
        Assert.Equal(IsReservingChestError, ann.Refusal(Reduce(second)));

        ann.Do(Reduce(first));
        Assert.Equal(ADToken_ChestHasReduced, ann.Refusal(Reduce(first)));
        // One ad takes 30 minutes off the first chest. The queued chest starts when the first one
        // ends, so its start time must move forward by the same 30 minutes.
        var left = WaitFor("gold") - TimeSpan.FromMinutes(30);
        Assert.Equal(start + left, ann.Data.playerChest![second].ChestStartTime, TimeSpan.FromSeconds(5));

        // The price is the remaining minutes divided by the minutes that one diamond buys, rounded
        // up. If a diamond bought 10 minutes, 150 minutes would cost 15 and 151 would cost 16.
        var price = (int)Math.Ceiling(left.TotalMinutes / server.Run(static () => GameDefinitions.Instance.ONE_DIAMOND_FOR_MINUTE));
        ann.Change(data => data.playerDBEntity!.AccountDiamond = price - 1);
        Assert.Equal(NotEnoughDiamondError, ann.Refusal(new OpenChestByDiamondRequest(first)));
        // Five diamonds more than the price are given, and the request is then sent twice. The 5
        // that remain show that the repetition cost nothing.
        ann.Change(data => data.playerDBEntity!.AccountDiamond = price + 5);
        ann.Do(new OpenChestByDiamondRequest(first));
        ann.Do(new OpenChestByDiamondRequest(first));
        Assert.Equal(5, ann.Player.AccountDiamond);
        // The first chest ended at once, so the queued one now starts at about the time when the
        // test began.
        Assert.Equal(start, ann.Data.playerChest![second].ChestStartTime, TimeSpan.FromSeconds(5));
    }

    [Fact]
    public void NoRequestReachesAnotherPlayersChestOrAd()
    {
        var annsChest = Give("gold");
        var bob = server.LogIn();
        // The first key exists but belongs to Ann, the other two belong to nobody. Bob gets the
        // same code for all three, so the answer doesn't tell him which chests exist.
        foreach (var key in (int[])[annsChest, -1, int.MaxValue])
        {
            RequestBase[] requests = [new ChestStartCountDownRequest(key), new OpenChestRequest(key), new OpenChestByDiamondRequest(key),
                new FinishOpenChestRequest(key), Reduce(key)];
            Assert.All(requests, request => Assert.Equal(CantFindChestError, bob.Refusal(request)));
            Assert.Equal(Subscription_InvalidChestKeyError, bob.Refusal(Reserve(key)));
        }

        ann.Do(new ChestStartCountDownRequest(annsChest));
        var own = AdKey(ann, "reserveChest");
        // An ad key counts only for the player who asked for it and for a fitting placement. These
        // refusals must leave Ann's own key unused, since the next request spends it.
        Assert.All([AdKey(bob, "reserveChest"), AdKey(ann, "sixHour"), 0, -7], key => Assert.Equal(ADToken_NotFound, ann.Refusal(Reduce(annsChest, key))));
        ann.Do(Reduce(annsChest, own));
        // The key was spent on cutting the time, so it can't pay for a reservation as well.
        Assert.Equal(ADToken_NotFound, ann.Refusal(new ReserveOpenChestRequest(Give("wood"), ReserveChestResourceType.Ad, own, true)));
        Assert.Equal(ADToken_AdNotEnable, ann.Refusal(new GetAdSerialNumberRequest("unknown")));
    }

    [Fact]
    public void AChosenCardIsGrantedAndAMissingOrUnknownChoiceBecomesTheFirstCard()
    {
        var key = Give("select", isOpen: true);
        var slots = CardSlots(Open(key));
        // The first slot gets a valid choice, the second an id that it doesn't offer, and any
        // further slots get none. The last two cases must both fall back to the first card of
        // their slot.
        var choices = new PlayerSeleteOrChangeForChest { selectData = { [slots[0].Key] = slots[0].Cards[1], [slots[1].Key] = 123456 } };

        Assert.Equal([slots[0].Cards[1], .. slots.Skip(1).Select(slot => slot.Cards[0])], CardsOf(Finish(key, choices)));
    }

    [Fact]
    public void ChangesBeyondTheBudgetOrToOtherCardsAreRefused()
    {
        var key = Give("change", isOpen: true);
        var slots = CardSlots(Open(key));
        PlayerSeleteOrChangeForChest Changes(int first, int second) => new() { changeData = { [slots[0].Key] = first, [slots[1].Key] = second } };

        // Cards[2] in one slot together with Cards[1] in the other goes over the budget, while
        // Cards[1] in both, as accepted below, stays within it.
        Assert.Equal(NotConsistentWithServerRewardError, ann.Refusal(new FinishOpenChestRequest(key, Changes(slots[0].Cards[2], slots[1].Cards[1]))));
        // A card of the second slot is no possible result for the first one, which is a different
        // refusal from the one for the budget.
        Assert.Equal(ImpossibleChestRewardError, ann.Refusal(new FinishOpenChestRequest(key, Changes(slots[1].Cards[0], slots[1].Cards[0]))));
        // The refusals above left the chest open, so the same key can still be finished. Take(2)
        // leaves out cards that come from other slots.
        Assert.Equal([slots[0].Cards[1], slots[1].Cards[1]], CardsOf(Finish(key, Changes(slots[0].Cards[1], slots[1].Cards[1]))).Take(2));
    }

    /// <summary>
    /// Four chests are the most that a player holds. With 3 held, the new one takes the last slot
    /// and the cycle moves on by one; with 4 held, it is shown as full but not stored, and the
    /// cycle stays where it is. Both cases end with four chests.
    /// </summary>
    [Theory]
    [InlineData(3, EAfterBattleChestStatus.WinnerChest_Normal, 1)]
    [InlineData(4, EAfterBattleChestStatus.WinnerChest_Full, 0)]
    public void TheWinnerOfARankedBattleGetsTheCyclesChestIfASlotIsFree(int held, EAfterBattleChestStatus status, int cycleSteps)
    {
        for (var i = 0; i < held; i++) Give("gold");
        var position = ann.Player.ChestCycleIndex;
        using var winner = new TestFighter(server, ann).Search();
        using var loser = new TestFighter(server, server.LogIn()).Search();
        loser.PlayUntil(() => loser.HasTurn);
        Assert.Equal(Success, loser.Try(new ConcedePIAction(loser.Seat, EConcedeAction.WantToConcede)));

        var item = winner.PlayToEnd().Find<BattleConclusion_Chest>()!;

        Assert.Equal((status, "wood", cycleSteps == 0), (item.chestStatus, item.chestList.Single().ChestTypeID, item.chestList[0].isFull));
        Assert.Equal((4, position + cycleSteps), (ann.Data.playerChest!.Count, ann.Player.ChestCycleIndex));
        // The loser's conclusion also has a chest item, but with an empty list.
        Assert.Empty(loser.PlayToEnd().Find<BattleConclusion_Chest>()!.chestList);
    }

    /// <summary>
    /// With 2 held, both new chests fit and make 4. With 3 held, the chest of the cycle takes the
    /// last slot and the buff's chest is reported as full. The cycle moves by one in both cases, as
    /// the buff's chest doesn't count as a step.
    /// </summary>
    [Theory]
    [InlineData(2, 4, false)]
    [InlineData(3, 4, true)]
    public void ABuffAddsASecondChestWhichNeedsASlotOfItsOwn(int held, int heldAfterwards, bool isSecondLost)
    {
        for (var i = 0; i < held; i++) Give("gold");
        var position = ann.Player.ChestCycleIndex;
        // The end time is taken from the server's clock and has to lie beyond the end of the
        // battle.
        ann.Change(data => data.playerBuffs["ChestBoost"] = new() { BuffID = "ChestBoost", EndTime = server.Now.AddHours(1) });
        using var winner = new TestFighter(server, ann).Search();
        using var loser = new TestFighter(server, server.LogIn()).Search();
        loser.PlayUntil(() => loser.HasTurn);
        loser.Try(new ConcedePIAction(loser.Seat, EConcedeAction.WantToConcede));

        var chests = winner.PlayToEnd().Find<BattleConclusion_Chest>()!.chestList;

        Assert.Equal([("", false), ("ChestBoost", isSecondLost)], chests.Select(static chest => (chest.fromBuffId, chest.isFull)));
        Assert.Equal((heldAfterwards, position + 1), (ann.Data.playerChest!.Count, ann.Player.ChestCycleIndex));
    }

    private TimeSpan WaitFor(string type) => server.Run(() => ChestMainExcelManager.Instance.GetDataByID(type)!.requireTime);

    /// <summary>
    /// Bypasses the requests and stores a rolled chest directly. With isOpen the chest can be
    /// opened without a countdown; otherwise it has to be started first. The returned key is the
    /// one that requests refer to.
    /// </summary>
    private int Give(string type, bool isOpen = false) => server.Run(() =>
    {
        var account = server.Server.Accounts[ann.Key];
        var roll = isOpen
            ? ChestRewardFunction.CreateNewChest_FromPreset(type, 5, account.Data)
            : ChestRewardFunction.CreateNewChest_GiveSpecialChest(type, 1, account.Data);
        return server.Get<ChestTable>().Give(account, roll).Key;
    });

    private ChestEssentialRewardData Open(int key) => ann.Ask<OpenChestResponse>(new OpenChestRequest(key)).Require().rewardData!;

    private FinalRewardData Finish(int key, PlayerSeleteOrChangeForChest? choices = null) =>
        ann.Ask<FinishOpenChestResponse>(new FinishOpenChestRequest(key, choices)).Require().rewardData!;

    private static ReserveOpenChestRequest Reserve(int key) => new(key, ReserveChestResourceType.Ad, AdRules.NoAdKey, true);

    private static ReduceChestTimeRequest Reduce(int key, int adKey = AdRules.NoAdKey) => new(key, ReduceChestTimeResourceType.Ad, adKey);

    private static int AdKey(TestClient client, string placement) =>
        client.Ask<GetAdSerialNumberResponse>(new GetAdSerialNumberRequest(placement)).adRecord!.key;

    /// <summary>
    /// Slots without cards are dropped, so slots[0] is the first slot that holds cards and not
    /// necessarily the first entry of the chest. Key stays the entry's own key, which choices and
    /// changes must use.
    /// </summary>
    private static List<(int Key, List<int> Cards)> CardSlots(ChestEssentialRewardData chest) =>
        [.. chest.chestRewardDBTable!.Select(entry => (entry.Key, Cards: entry.Value.CardIds())).Where(slot => slot.Cards.Count > 0)];

    private static IEnumerable<int> CardsOf(FinalRewardData granted) =>
        granted.rewards.Where(reward => reward.rewardType == FinalRewardType.SpecificCard).Select(reward => reward.intParam);
}
