namespace ZarnGame;

public sealed class DailyDropTests : RoomTest
{
    [Theory]
    [InlineData(0, 0, 15, 30)]
    [InlineData(0, 298, 2, 2)]
    [InlineData(0, 300, 0, 0)]
    [InlineData(-1, 300, 15, 30)]
    public void ALadderWinPaysCoinsUntilTheDaysLimitIsReached(int day, int before, int least, int most)
    {
        var key = ("LadderWin", (FinalRewardType.Money, ""));
        var (winner, loser) = Duel(elo: 250);
        winner.Client.Change(data => data.playerBattleGainResource = new()
        {
            [Server.Now.Date.AddDays(day)] = new() { [key] = new() { intParam = before } },
        });
        loser.Try(new ConcedePIAction(loser.Seat, EConcedeAction.WantToConcede));

        var paid = Drops(winner.PlayToEnd()).SingleOrDefault();
        Assert.InRange(paid?.quantity ?? 0, least, most);
        Assert.Empty(Drops(loser.PlayToEnd()));
        if (paid is null) return;
        var sum = (day == 0 ? before : 0) + paid.quantity;
        Assert.Equal((sum, sum), (paid.intParam, Assert.Single(winner.Client.Data.playerBattleGainResource!).Value[key].intParam));

        static IEnumerable<SingleFinalRewardData> Drops(BattleConclusionContainer conclusion) =>
            (conclusion.Find<BattleConclusion_Reward>()?.finalRewardData?.rewards ?? []).Where(static reward => reward.fromBattleGainResourceID != "");
    }
}
