namespace ZarnGame;

/// <summary>Whether a new day has begun for missions. Which ones it brings, the server says.</summary>
public sealed class CheckAndGetNewDailyMissionGOP : GameOPBase
{
    public int updateDays { get; private set; }
    public int updateNormalMissionCount { get; private set; }

    /// <summary>When the server did this. Its answer may arrive when the next day has begun, whose missions the client still has to ask for.</summary>
    public DateTime? DoneAt { get; set; }

    public override GameOPResultCode check(PlayerData? playerData)
    {
        if (playerData?.playerDBEntity is not { } player || playerData.missionController is not { } missions) return GameOPResultCode.CantFindPlayerError;
        if (playerData.GetPlayerLevelUpExcelData() is not { } level) return GameOPResultCode.NoPlayerExcelDataError;
        missions.AbsorbAllMissionProgress(null, Subscription_CrownChestMissionIgnoreCharGOP.IsHeldBy(playerData),
            hasUnlockCrownMission: false);

        // The day of missions begins with the renewal, not at midnight.
        var reset = DailyRoutineExcelManager.Instance.GetNextUpdateTimeSpan(DailyRoutineExcelManager.NewMissions);
        var known = player.missionCheckTime > DateTime.MinValue + reset ? player.missionCheckTime - reset : player.missionCheckTime;
        updateDays = ((TimeControl.GetNowTime() - reset).Date - known.Date).Days;
        if (updateDays < 1) return GameOPResultCode.NoNeedToGetNewNormalMissionError;
        updateNormalMissionCount = Math.Min(level.maxNormalMissionCount - missions.GetMissionsByType(EMissionType.DailyNormal).Count, updateDays);
        return GameOPResultCode.Success;
    }

    protected override void Apply(PlayerData playerData)
    {
        var player = playerData.playerDBEntity!;
        player.missionCheckTime = DoneAt ?? TimeControl.GetNowTime();
        player.LatestObtainDailyFreeTime = DateTime.MinValue;
        player.RemainRefreshDailyMissionTime = 1;
    }
}
