/*
 * Draws a random amount for each resource row of the ladder-win group and adds it to the
 * conclusion as a reward, for winning people only.
 */
namespace ZarnGame.Server;

/// <summary>What a ladder win pays besides its chest: an amount by the arena, up to a limit for each day.</summary>
public sealed class DailyDropStep : ConclusionStep
{
    private const string Group = BattleGainResourceExcelManager.LadderWin;

    public override void AddTo(Conclusion conclusion)
    {
        if (conclusion.Account.IsComputer || conclusion.Outcome.Mode.RatingFlag != EBattleConclusionParam.ELO_Normal || conclusion.Result != EBattleResult.Win)
            return;
        // The rating from before the battle picks the arena, so this win's own gain doesn't change
        // the range.
        var arena = conclusion.Outcome.Mode.ArenaOf(conclusion.Rating.originElo);
        foreach (var row in BattleGainResourceExcelManager.Instance.GetAllBattleGainResourceByMainID(Group))
        {
            var today = conclusion.Account.Data.GetBattleGainOfToday(Group, row.RewardType);
            // With a limit of 100 and 90 gained today, a draw of 25 becomes 10; at 100 nothing is
            // left and the row is skipped.
            var amount = Math.Min(RandomGenerator.nextInt(arena.minGold, arena.maxGold + 1), row.max_per_day - today);
            if (amount < 1) continue;
            conclusion.AddReward(
                EBattleConclusionParam.Reward_NormalWinMoney,
                new() { rewardType = row.RewardType, quantity = amount, intParam = today + amount, fromBattleGainResourceID = Group });
        }
    }
}
