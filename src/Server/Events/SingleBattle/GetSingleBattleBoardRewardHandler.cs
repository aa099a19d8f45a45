/*
 * Pays an account for its final rank in a run, which the client names by event and sequence. The
 * run must have reached its reward phase and the account must hold an unclaimed score in it. The
 * rank is then read from the run's board and selects the reward pool.
 */
namespace ZarnGame.Server;

/// <summary>Pays the reward of a final rank, once. It can be taken at any time after the run's closing phase.</summary>
public sealed class GetSingleBattleBoardRewardHandler : RequestHandler<GetSingleBattleBoardRewardRequest, GetSingleBattleBoardRewardResponse>
{
    protected override GameOPResultCode Handle(GetSingleBattleBoardRewardRequest request, GetSingleBattleBoardRewardResponse response, Account sender)
    {
        response.mainId = request.mainId;
        response.sequence = request.sequence;
        if (Get<SingleBattleRuns>().RunOf(request.mainId, request.sequence) is not { } run) return GameOPResultCode.StartSingleMode_NoCorrespondingEvent;
        // States are compared by their order, so each one before RewardTime is refused.
        if (run.GetState(Now) is < ESingleBattleState.RewardTime and var phase) return phase.RefusalOf(ESingleBattleState.ALLOW_Reward);
        if (Get<SingleBattleScores>().Find(SingleBattleScores.KeyOf(run.key, sender.Key)) is not { } score)
            return GameOPResultCode.SBattle_Leaderboard_NotInRank;
        if (score.IsClaimed) return GameOPResultCode.SingleBattle_Reward_AfterFinishTime;

        // Set before the grant, so a repeated request stops at the check above. It also takes the
        // score out of the unclaimed_by index, from which GetSingleBattleInfoHandler picks its
        // run.
        score.IsClaimed = true;
        var rank = Get<SingleBattleBoard>().BoardOf(run).GetContentAndFillRank(sender.Key)!.rank;
        var granted = Get<Rewards>().Grant(sender, LeaderBoardRewardManager.Instance.GetReward(run.leaderboardId, rank, -1)?.rewardPool ?? []);
        response.finalReward = granted.Rewards;
        response.chests = granted.Chests ?? [];
        if (rank > 0) Get<MissionProgress>().Achieve(sender, EMedalRuleType.SingleBattle, rank);
        return GameOPResultCode.Success;
    }
}
