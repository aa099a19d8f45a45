namespace ZarnGame.Server;

/// <summary>Everybody's rating change, and what a new arena of the standard ladder brings.</summary>
public sealed class RatingStep : ConclusionStep
{
    public override void AddTo(Conclusion conclusion)
    {
        var mode = conclusion.Outcome.Mode;
        // The result popup of a free-for-all shows the places from this item, also when they change no rating.
        if (mode.RatingFlag != null || mode.TeamCount > 2)
        {
            conclusion.Items.AddItem(new BattleConclusion_ELO(mode.RatingFlag is { } flag ? [flag] : [])
            {
                eloTable = new(conclusion.Outcome.Ratings) { [conclusion.Account.Key] = conclusion.Rating },
            });
        }
        if (mode.RatingFlag != EBattleConclusionParam.ELO_Normal) return;

        var rating = conclusion.Rating;
        int before = mode.ArenaOf(rating.originElo).arenaLv, after = mode.ArenaOf(rating.afterElo).arenaLv;
        conclusion.Account.Data.AddArenaFightData(before, conclusion.Result);
        if (before == after) return;
        conclusion.Items.AddItem(new BattleConclusion_UpdateArenaAndShop([EBattleConclusionParam.Update_UpdateArena]));
        if (after > mode.ArenaOf(rating.originHighestElo).arenaLv
            && PlayerItemExcelManager.Instance.GetList().Find(static item => item is { IsEnable: true, IsReachNewArenaItem: true }) is { } gift)
        {
            conclusion.AddReward(
                EBattleConclusionParam.Reward_CheckArenaUpItem, new() { rewardType = FinalRewardType.PlayerItem, stringParam = gift.itemID, quantity = 1 });
        }
    }
}
