/*
 * Gives the player a mission, creating the mission controller if there is none. A null mission
 * fails the check, on which Apply relies.
 */
namespace ZarnGame;

public sealed class AquireNewMissionGOP(PlayerMissionDBEntity? mission) : GameOPBase
{
    public override GameOPResultCode check(PlayerData playerData) => mission == null ? GameOPResultCode.NotExcute : GameOPResultCode.Success;

    protected override void Apply(PlayerData playerData) => (playerData.missionController ??= new PlayerMissionController()).AddNewMission(mission!);
}
