/*
 * Checks that running buffs raise the reward of a duel's winner, while expired buffs or a defeat
 * add nothing. Both fighters get the same buffs, so only the outcome tells them apart.
 */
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
            foreach (var id in new[] { "GoldBoost", "HeroBoost" })
                fighter.Client.Change(data => data.playerBuffs[id] = new() { BuffID = id, EndTime = Server.Now.AddHours(hoursLeft) });
        }
        loser.Try(new ConcedePIAction(loser.Seat, EConcedeAction.WantToConcede));

        Assert.Equal(isPaid ? ["GoldBoost", "HeroBoost"] : [], BuffsThatPaid(winner.PlayToEnd()));
        Assert.Empty(BuffsThatPaid(loser.PlayToEnd()));

        // A conclusion without a reward counts as no buffs, so the loser passes either way.
        static IEnumerable<string> BuffsThatPaid(BattleConclusionContainer conclusion) =>
            from reward in conclusion.Find<BattleConclusion_Reward>()?.finalRewardData?.rewards ?? []
            where reward.fromBuffID != ""
            select reward.fromBuffID;
    }
}
