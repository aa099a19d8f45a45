namespace ZarnGame;

/// <summary>Takes one of the day's free gifts. They have to be some hours apart.</summary>
public sealed class FinishDailyFreeWithoutRewardGOP(int missionKey)
    : FinishBaseMissionGOP(missionKey, EMissionType.DailyFree, GameOPResultCode.ThisIsNotDailyFree)
{
    protected override GameOPResultCode CheckMore(PlayerData playerData, PlayerMissionDBEntity mission)
    {
        if (mission.isFinish) return GameOPResultCode.ThisDailyFreeIsAlreadyObtain;
        var since = TimeControl.GetNowTime() - playerData.playerDBEntity!.LatestObtainDailyFreeTime;
        return since < GameDefinitions.Instance.DAILY_REWARD_OBTAIN_TIME ? GameOPResultCode.DailyRewardCountDownNotFinishError : GameOPResultCode.Success;
    }

    protected override void Apply(PlayerData playerData)
    {
        playerData.playerDBEntity!.LatestObtainDailyFreeTime = TimeControl.GetNowTime();
        // By its key: since the check, the missions may have been replaced by a fresh copy.
        playerData.missionController!.ClearAndFinishMissionProgress(missionData!.Key);
    }
}
