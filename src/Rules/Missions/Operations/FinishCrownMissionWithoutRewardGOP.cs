/*
 * Claims a crown chest mission; the base class checks it and removes it.
 */
namespace ZarnGame;

public sealed class FinishCrownMissionWithoutRewardGOP(int missionKey)
    : FinishBaseMissionGOP(missionKey, EMissionType.CrownChest, GameOPResultCode.ThisIsNotNormalMission);
