namespace ZarnGame;

public sealed class BuffRewardTests : RoomTest
{
    [Theory]
    [InlineData(1, true)]
    [InlineData(-1, false)]
    public void RunningBuffsAddToTheWinnersRewardOnly(int hoursLeft, bool isPaid)
    {
        var (winner, loser) = Duel(elo: 250);
        foreach (var fighter in new[] { winner, loser })
        {
            foreach (string id in new[] { "GoldBoost", "HeroBoost" })
                fighter.Client.Change(data => data.playerBuffs[id] = new() { BuffID = id, EndTime = Server.Now.AddHours(hoursLeft) });
        }
        loser.Try(new ConcedePIAction(loser.Seat, EConcedeAction.WantToConcede));

        Assert.Equal(isPaid ? 2 : 0, BuffRewards(winner.PlayToEnd()));
        Assert.Equal(0, BuffRewards(loser.PlayToEnd()));

        static int BuffRewards(BattleConclusionContainer conclusion) => conclusion.Find<BattleConclusion_Reward>()?.conclusionParams.Count(static reason =>
            reason is EBattleConclusionParam.Reward_AdditionResource_ByTimeItem or EBattleConclusionParam.Reward_AdditionalCharPiece_ByTimeItem) ?? 0;
    }
}
