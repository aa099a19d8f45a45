/*
 * Ends a duel by concession and checks the winner's coin drop against a daily limit, part of which
 * is used up beforehand by storing coins as already earned. The reward shown to the winner must
 * agree with what is stored afterwards.
 */
namespace ZarnGame;

public sealed class DailyDropTests : RoomTest
{
    [Theory]
    [InlineData(0, 100)]
    [InlineData(0, 2)]
    [InlineData(0, 0)]
    [InlineData(-1, 0)]
    public void ALadderWinPaysCoinsUntilTheDaysLimitIsReached(int day, int left)
    {
        var key = ("LadderWin", (FinalRewardType.Money, ""));
        var limit = Server.Run(static () => BattleGainResourceExcelManager.Instance.GetAllBattleGainResourceByMainID("LadderWin").Single().max_per_day);
        var arena = Server.Run(static () => ArenaExcelManager.Instance.GetDataByELO(250, EArenaType.Standard)!);
        var before = limit - left;
        // Only today's earnings use up the limit; if yesterday's entry is full, the whole limit is
        // available again.
        var most = day == 0 ? left : limit;
        var (winner, loser) = Duel(elo: 250);
        winner.Client.Change(data => data.playerBattleGainResource = new()
        {
            [Server.Now.Date.AddDays(day)] = new() { [key] = new() { intParam = before } },
        });
        loser.Try(new ConcedePIAction(loser.Seat, EConcedeAction.WantToConcede));

        var paid = Drops(winner.PlayToEnd()).SingleOrDefault();
        // Both bounds are capped by what is left, so with 2 coins left at most 2 are paid, and
        // with 0 left nothing is.
        Assert.InRange(paid?.quantity ?? 0, Math.Min(arena.minGold, most), Math.Min(arena.maxGold, most));
        Assert.Empty(Drops(loser.PlayToEnd()));
        if (paid is null) return;
        var sum = (day == 0 ? before : 0) + paid.quantity;
        // Assert.Single also demands that yesterday's entry is gone once today's is written.
        Assert.Equal((sum, sum), (paid.intParam, Assert.Single(winner.Client.Data.playerBattleGainResource!).Value[key].intParam));

        static IEnumerable<SingleFinalRewardData> Drops(BattleConclusionContainer conclusion) =>
            (conclusion.Find<BattleConclusion_Reward>()?.finalRewardData?.rewards ?? []).Where(static reward => reward.fromBattleGainResourceID != "");
    }
}
