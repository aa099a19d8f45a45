/*
 * Checks the lottery, whose rounds follow one another every 18 minutes. Tests buy tickets through
 * requests, move the server past the end of the round and then ask for the result or collect it.
 * They read the drawn numbers on the server's side, to buy tickets that surely win or lose, while
 * the client must not see them before buying ends. Pools, limits, refusals and the chat beside the
 * lottery are covered too.
 */
using static ZarnGame.GameOPResultCode;

namespace ZarnGame;

public sealed class LotteryTests : IDisposable
{
    private static readonly TimeSpan RoundLength = TimeSpan.FromMinutes(18);

    private readonly TestServer server = new();
    private readonly TestClient ann;

    public LotteryTests() => ann = server.LogIn(AccountStage.Veteran);

    /// <summary>
    /// Names the round running at the moment of the call, so keep the value in a variable before
    /// moving the clock if the old round is still needed.
    /// </summary>
    private LotteryRound Round => server.Run(() => server.Get<LotteryRoundTable>().Current()!);

    private LotteryActivityExcelEntity Row => server.Run(() => LotteryRoundTable.RowAt(server.Now)!);

    public void Dispose() => server.Dispose();

    [Fact]
    public void AWinIsSharedAndPaidOnceHoweverLateItIsCollected()
    {
        var (bob, round, diamonds) = (server.LogIn(AccountStage.Veteran), Round.Main, ann.Player.AccountDiamond);
        // Taken before the purchases, since each ticket raises the pool.
        var (pool, otherWinners) = (Round.FinalPool, Round.WinnerCount);
        ann.Do(Order(ELotteryOpMode.Buy, 1, [.. round.drawNumberList]));
        ann.Do(Order(ELotteryOpMode.Buy, 1, LosingNumbers()));
        // The same numbers in reverse order must win as well.
        bob.Do(Order(ELotteryOpMode.Buy, 1, [.. Enumerable.Reverse(round.drawNumberList)]));
        Assert.Equal(Lottery_NotTheTime, ann.Refusal(Order(ELotteryOpMode.GetReward, 1)));

        for (var passed = 0; passed < 15; passed++) server.MoveDate(RoundLength);
        server.Stop();
        server.Clock.MoveDate(TimeSpan.FromDays(3650));
        server.Start();
        ann.Reconnect();

        // Fifteen moves lead from round 1 to 16, and the ten years of standstill add a single
        // round rather than one for every 18 minutes.
        Assert.Equal(17, Round.Main.key);
        Assert.Equal(Lottery_Win, Ask(ELotteryOpMode.GetRewardInfo, 1).Result);
        // Read before collecting: the losing ticket bought beside the winning one must bring no
        // gold.
        var gold = ann.Player.AccountMoney;
        Assert.Equal(2, Ask(ELotteryOpMode.GetReward, 1).reward!.Count);
        Assert.Null(Ask(ELotteryOpMode.GetReward, 1).reward);
        // Three tickets add a stake each, and two of them win. With a pool of 970, a stake of 10
        // and no other winner, each share is 1000 / 2 = 500.
        var prize = (pool + 3 * Round.Stake) / (2 + otherWinners);
        Assert.Equal((diamonds - 2 * Row.TicketPrice + prize, gold), (ann.Player.AccountDiamond, ann.Player.AccountMoney));
        Assert.Empty(LotteryTickets.All(ann.Data));
    }

    [Fact]
    public void LosersGetGoldAndAPoolWithoutWinnerRollsOver()
    {
        var (gold, row) = (ann.Player.AccountMoney, Row);
        ann.Do(Order(ELotteryOpMode.Buy, 1, LosingNumbers()));
        for (var passed = 0; passed < 30; passed++)
        {
            var before = Round;
            server.MoveDate(RoundLength);
            // A pool without a winner is added to the default amount: with a default of 1000, an
            // unwon 1300 makes the next round start at 2300, but a won one at 1000.
            Assert.Equal(row.DefaultAmount + (before.WinnerCount == 0 ? before.FinalPool : 0), Round.Main.RemainPoolAmount);
        }

        Assert.Equal(Lottery_Lose, Ask(ELotteryOpMode.GetRewardInfo, 1).Result);
        Assert.Equal(Lottery_NotBUy, Ask(ELotteryOpMode.GetRewardInfo, 30).Result);
        ann.Do(Order(ELotteryOpMode.GetReward, 1));
        Assert.Equal(gold + row.ConsolationPrize, ann.Player.AccountMoney);
        // Thirty moves have led to round 31, and the history lists the ten rounds before it,
        // newest first: 30 down to 21.
        Assert.Equal(Enumerable.Range(21, 10).Reverse(), Ask(ELotteryOpMode.GetHistory, 31).lotteryMain!.Select(static round => round.key));
    }

    [Fact]
    public void WaitingForAFullJackpotHardlyPays() => server.Run(() =>
    {
        // Three of ten numbers can be chosen in 10 * 9 * 8 / 6 = 120 ways, so a pool above the
        // price of 120 tickets would repay buying every set. This may happen in at most 250 of the
        // 1500 rounds, but must happen at least once.
        const int Rounds = 1500, SetsOfThreeInTen = 120;
        var favourable = 0;
        for (var passed = 0; passed < Rounds; passed++)
        {
            server.Clock.MoveDate(RoundLength);
            var round = server.Get<LotteryRoundTable>().Current()!;
            if (round.FinalPool > SetsOfThreeInTen * round.Main.GetExcel()!.TicketPrice) favourable++;
        }

        Assert.InRange(favourable, 1, Rounds / 6);
    });

    [Fact]
    public void TheNumbersAreSecretUntilBuyingEnds()
    {
        Assert.Equal("", server.PlayerDataOf(ann.Key).currentLottery!.AllDrawNumber);
        Assert.Equal("", Ask(ELotteryOpMode.GetLotteryMain, -1).lotteryMain![0].AllDrawNumber);
        Assert.Null(Ask(ELotteryOpMode.GetHistory, 1).lotteryMain);
        Assert.Null(Ask(ELotteryOpMode.GetRewardInfo, 1).lotteryMain);
        Assert.Null(Ask(ELotteryOpMode.GetLotteryMainCheat, 1).lotteryMain);
        // The same request now reveals the numbers, because the account carries the maker mark.
        ann.Change(static data => data.playerDBEntity!.IsMakerData = true);
        Assert.Equal(Round.Main.AllDrawNumber, Ask(ELotteryOpMode.GetLotteryMainCheat, 1).lotteryMain![0].AllDrawNumber);

        // Moves exactly to the end of buying, when the numbers are sent out and a ticket with them
        // must be refused.
        server.MoveDate(Round.Main.finishBuyingTime - server.Now);
        Assert.Equal(Round.Main.AllDrawNumber, ann.WaitFor<UpdateCurrentLotteryEvent>().lottery!.AllDrawNumber);
        Assert.Equal(Lottery_NotTheTime, ann.Refusal(Order(ELotteryOpMode.Buy, 1, [.. Round.Main.drawNumberList])));
    }

    [Theory]
    [InlineData(ELotteryOpMode.Buy, 1, "3:2:1", Lottery_AlreadySelectNumber)]
    [InlineData(ELotteryOpMode.Buy, 1, "4:4:5", Lottery_CantFindData)]
    [InlineData(ELotteryOpMode.Buy, 1, "4:5", Lottery_CantFindData)]
    [InlineData(ELotteryOpMode.Buy, 1, "4:5:6:7", Lottery_CantFindData)]
    [InlineData(ELotteryOpMode.Buy, 1, "4:5:11", Lottery_CantFindData)]
    [InlineData(ELotteryOpMode.Buy, 1, "-4:5:6", Lottery_CantFindData)]
    [InlineData(ELotteryOpMode.Buy, 2, "4:5:6", Lottery_BuyWrongLottery)]
    [InlineData(ELotteryOpMode.GetReward, int.MaxValue, "", Lottery_BuyWrongLottery)]
    [InlineData((ELotteryOpMode)77, 1, "", Lottery_CantFindData)]
    public void HostileRequestsChangeNothing(ELotteryOpMode mode, int roundKey, string numbers, GameOPResultCode expected)
    {
        // Gives the first case its duplicate: 3:2:1 is the same set as 1, 2, 3. The others fail on
        // repeated numbers, a wrong count, values outside 1 to 10, a round that is not running or
        // an unknown mode.
        ann.Do(Order(ELotteryOpMode.Buy, 1, 1, 2, 3));
        var pool = Round.FinalPool;

        Assert.Equal(expected, ann.Refusal(Order(mode, roundKey, [.. LotteryNumbers.Read(numbers)])));
        Assert.Equal(pool, Round.FinalPool);
    }

    [Fact]
    public void SurpriseTicketsDifferAndEndAtTheLimitOrWithTheDiamonds()
    {
        // Without numbers the server picks them, and it must not give the player the same set
        // twice; sorting makes sets comparable whatever their order.
        for (var bought = 0; bought < 10; bought++) ann.Do(Order(ELotteryOpMode.Buy, 1));

        Assert.Equal(10, ann.Data.currentLotteryTickets!.Select(static ticket => LotteryNumbers.Write([.. ticket.drawNumberList.Order()])).Distinct().Count());
        Assert.Equal(Lottery_DailyLimit, ann.Refusal(Order(ELotteryOpMode.Buy, 1)));
        var price = Row.TicketPrice;
        ann.Change(data => data.playerDBEntity!.AccountDiamond = price - 1);
        // The daily limit is already reached here, so this code shows that the diamonds are
        // checked first.
        Assert.Equal(NotEnoughDiamondError, ann.Refusal(Order(ELotteryOpMode.Buy, 1)));
        Assert.Equal(ChangeNowUseDeco_NoActionToDo, ann.Refusal(new GetLotteryTicketRequest()));
    }

    [Fact]
    public void ChatReachesTheViewersAndIsLimited()
    {
        var (viewer, gone) = (server.LogIn(), server.LogIn());
        viewer.Do(new ChatInLotteryRequest(ELotteryChatOpMode.Join));
        gone.Do(new ChatInLotteryRequest(ELotteryChatOpMode.Join));
        gone.Do(new ChatInLotteryRequest(ELotteryChatOpMode.Leave));

        Assert.Equal(Lottery_CantFindData, ann.Refusal(new ChatInLotteryRequest(ELotteryChatOpMode.Chat, new string('x', 61))));
        // Accepted right after the refused long text, so a refusal does not start the waiting time
        // between messages.
        ann.Do(new ChatInLotteryRequest(ELotteryChatOpMode.Chat, "first"));
        Assert.Equal(Lottery_NotTheTime, ann.Refusal(new ChatInLotteryRequest(ELotteryChatOpMode.Chat, "too soon")));
        server.Step(TimeSpan.FromSeconds(10));
        ann.Do(new ChatInLotteryRequest(ELotteryChatOpMode.Chat, "second"));

        Assert.Equal(["first", "second"], viewer.TakeEvents<UpdateLotteryChatEvent>().Select(static sent => sent.singleChat![0].content));
        Assert.Empty(gone.TakeEvents<UpdateLotteryChatEvent>());
    }

    private static GetLotteryTicketRequest Order(ELotteryOpMode mode, int roundKey, params int[] numbers) =>
        new(new Lottery_Opera { editMode = mode, lotteryIndex = roundKey, BuyNumber = [.. numbers] });

    /// <summary>
    /// Returns the answer whatever its result code, since losing or not having bought is a result
    /// here too.
    /// </summary>
    private GetLotteryTicketResponse Ask(ELotteryOpMode mode, int roundKey) => ann.Ask<GetLotteryTicketResponse>(Order(mode, roundKey));

    /// <summary>
    /// Takes the lowest three numbers that were not drawn: after a draw of 1, 4 and 7 these are 2,
    /// 3 and 5.
    /// </summary>
    private int[] LosingNumbers() => [.. Enumerable.Range(1, 10).Except(Round.Main.drawNumberList).Take(3)];
}
