namespace ZarnGame;

/// <summary>Takes a mission's reward, which comes with the server's answer. Asked again, it keeps to its first verdict.</summary>
/// <param name="type">The only missions that it takes.</param>
/// <param name="wrongType">What it says of others.</param>
public abstract class FinishBaseMissionGOP(int missionKey, EMissionType type, GameOPResultCode wrongType) : GameOPBase
{
    protected PlayerMissionDBEntity? missionData;

    public sealed override GameOPResultCode check(PlayerData playerData)
    {
        if (result == GameOPResultCode.NotExcute) result = Judge(playerData);
        return result;
    }

    /// <summary>What else a kind of mission asks for.</summary>
    protected virtual GameOPResultCode CheckMore(PlayerData playerData, PlayerMissionDBEntity mission) => GameOPResultCode.Success;

    protected override void Apply(PlayerData playerData) => playerData.missionController?.RemoveMission(missionKey);

    private GameOPResultCode Judge(PlayerData playerData)
    {
        missionData = playerData.missionController?.GetMission(missionKey);
        if (missionData == null) return GameOPResultCode.MissionNotFound;
        if (!missionData.isValid) return GameOPResultCode.MissionDataError;
        if (missionData.PlayerKey != playerData.playerDBEntity?.PlayerKey) return GameOPResultCode.ThisMissionIsNotBelongToYou;
        if (!missionData.CheckMissionIsFinishable(playerData)) return GameOPResultCode.MissionProgressNotReach;
        return missionData.mission_type == type ? CheckMore(playerData, missionData) : wrongType;
    }
}
