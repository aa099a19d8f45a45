namespace ZarnGame;

/// <summary>Checks whether the rank reward of a run can be claimed. Only the server knows the rank, so it grants the reward itself.</summary>
public class GiveUnionActivityReward(int activityKey) : GameOPBase
{
    public UnionActivityLeaderboardRewardDBEntity? leaderboardRecord { get; private set; }

    public LeaderboardExcelEntity? leaderboardExcel { get; private set; }

    /// <summary>The first reward that is ready to be claimed, which is marked so; <c>null</c> if there is none.</summary>
    public static UnionActivityLeaderboardRewardDBEntity? FindClaimable(PlayerData playerData)
    {
        var record = playerData.unionActivityLeaderboardRewardData?.Values.FirstOrDefault(
            record => record.isActivityAbleToGetReward || new GiveUnionActivityReward(record.activtiyKey).check(playerData).IsGeneralSuccsess());
        record?.isActivityAbleToGetReward = true;
        return record;
    }

    public override GameOPResultCode check(PlayerData playerData)
    {
        if (playerData.currentUnionActivity.Values.FirstOrDefault(run => run.Key == activityKey) is not { } run)
            return GameOPResultCode.UnionActivityDataNotExist;

        leaderboardRecord = playerData.unionActivityLeaderboardRewardData?.GetValueOrDefault(activityKey);
        if (leaderboardRecord == null) return GameOPResultCode.UnionActivityPlayerHasNoLeaderboardRecord;
        if (leaderboardRecord.hasCheckedToGetReward || leaderboardRecord.hasGotReward) return GameOPResultCode.UnionActivity_HasAlreadyCheckedToGetReward;

        leaderboardExcel = run.GetLeaderboardExcel();
        if (leaderboardExcel == null) return GameOPResultCode.UnionActivity_NoLeaderboardExcelData;

        return run.GetState(TimeControl.GetNowTime()) >= ESingleBattleState.RewardTime
            ? GameOPResultCode.Success
            : GameOPResultCode.UnionActivity_NotLegalTimeToGetReward;
    }
}
