/*
 * Claims a daily normal mission; the base class checks it and removes it.
 */
namespace ZarnGame;

public sealed class FinishNormalMissionWithoutRewardGOP(int missionKey)
    : FinishBaseMissionGOP(missionKey, EMissionType.DailyNormal, GameOPResultCode.ThisIsNotNormalMission);
