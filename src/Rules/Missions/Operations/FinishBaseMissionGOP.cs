namespace ZarnGame;

/// <summary>Claims a mission's reward, which arrives with the server's answer. Repeated checks return the first result.</summary>
/// <param name="type">The mission type that it accepts.</param>
/// <param name="wrongType">The result for any other type.</param>
public abstract class FinishBaseMissionGOP(int missionKey, EMissionType type, GameOPResultCode wrongType) : GameOPBase
{
    /// <summary>The mission that the check has found.</summary>
    public PlayerMissionDBEntity? missionData { get; private set; }

    public sealed override GameOPResultCode check(PlayerData playerData)
    {
        if (result == GameOPResultCode.NotExcute) result = Judge(playerData);
        return result;
    }

    /// <summary>Further checks of a mission type.</summary>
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
