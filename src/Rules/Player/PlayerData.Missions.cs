namespace ZarnGame;

public partial class PlayerData
{
    /// <summary>The id of the mission that holds the gift for the first payment, and of the mail that brings it.</summary>
    public const string FirstPayment = "FirstPayment";

    public PlayerMissionDBEntity? FirstPaymentMission =>
        missionController?.GetMissionsByType(EMissionType.AccuPayment).Values.FirstOrDefault(static mission => mission.mission_id == FirstPayment);

    /// <summary>Whether the gift for the first payment is still available.</summary>
    public bool haveFirstRechargeGiftMission => FirstPaymentMission is { isFinish: false };

    public bool HasAlreadyFinishedTheseMission(List<string>? missionIds) => missionIds == null || missionIds.TrueForAll(HasFinished);

    /// <summary>No achievement waits to be collected. One that isn't listed yet, because others come first, doesn't count.</summary>
    public bool IsAchievementAllReceive() =>
        missionController?.GetMissionsByType(EMissionType.MedalAchieve).Values.All(mission =>
            mission.excelEntity is not { } row || row.IsUniqueAchieve && mission.isFinish || mission.progress < row.baseRequireProgress
            || !HasAlreadyFinishedTheseMission(row.ShowWhenPassMission)) ?? true;

    /// <summary>The minimum date if the player never claimed one.</summary>
    public DateTime GetLatestReceiveLoginRewardTime() =>
        (playerReceiveLoginRewardData ?? []).Select(static reward => reward.receiveRewardTime).DefaultIfEmpty().Max();

    public DateTime GetLatestReceiveLoginActivityRewardTime(string activitySubName) =>
        playerReceiveLoginActivityRewardData
            .Where(reward => reward.activitySubName == activitySubName)
            .Select(static reward => reward.receiveRewardTime)
            .DefaultIfEmpty()
            .Max();

    private bool HasFinished(string missionId) =>
        MissionExcelManager.Instance.GetDataByID(missionId) is { } row
        && (missionController?.GetAllMissions().Values.Any(mission =>
            mission.mission_id == missionId && (mission.isFinish || mission.progress >= row.baseRequireProgress)) ?? false);
}
