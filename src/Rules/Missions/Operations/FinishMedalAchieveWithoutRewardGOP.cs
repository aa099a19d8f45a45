namespace ZarnGame;

/// <summary>An achievement stays and begins anew, unless it can be had only once.</summary>
public sealed class FinishMedalAchieveWithoutRewardGOP(int missionKey)
    : FinishBaseMissionGOP(missionKey, EMissionType.MedalAchieve, GameOPResultCode.ThisIsNotMedalAchieve)
{
    protected override void Apply(PlayerData playerData) => playerData.missionController!.ClearAndFinishMissionProgress(missionData!.Key);
}
