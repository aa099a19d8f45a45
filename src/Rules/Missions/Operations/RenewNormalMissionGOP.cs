/*
 * Lets a player give up a daily normal mission. isUsingDiamond states how to pay, and the check
 * accepts only the way that applies: free while RemainRefreshDailyMissionTime is above 0, diamonds
 * after that. Apply charges the same way and removes the mission; it adds no replacement itself.
 */
namespace ZarnGame;

/// <summary>Gives a daily mission up for another one: free as often as the day allows, then for diamonds.</summary>
public class RenewNormalMissionGOP(int missionKey, bool isUsingDiamond) : GameOPBase
{
    private static int Price => GameDefinitions.Instance.RENEW_MISSION_DIAMOND_COST;

    public override GameOPResultCode check(PlayerData playerData)
    {
        if (playerData.playerDBEntity is not { } player || playerData.missionController?.GetMission(missionKey) is not { } mission)
            return GameOPResultCode.MissionNotFound;
        if (mission.mission_type != EMissionType.DailyNormal) return GameOPResultCode.ThisIsNotNormalMission;
        var hasFreeOne = player.RemainRefreshDailyMissionTime > 0;
        if (!isUsingDiamond) return hasFreeOne ? GameOPResultCode.Success : GameOPResultCode.NoFreeMissionRenewTime;
        // Refuses payment instead of switching to the free renewal, so no diamonds go while a free
        // one is left.
        if (hasFreeOne) return GameOPResultCode.UseFreeMissionRenewFirst;
        // A balance equal to the price is enough.
        return player.AccountDiamond < Price ? GameOPResultCode.NotEnoughDiamondError : GameOPResultCode.Success;
    }

    protected override void Apply(PlayerData playerData)
    {
        if (isUsingDiamond) ReduceDiamond(playerData);
        else playerData.playerDBEntity!.RemainRefreshDailyMissionTime--;
        playerData.missionController!.RemoveMission(missionKey);
    }

    protected virtual void ReduceDiamond(PlayerData playerData) =>
        ApplyFinalRewardGOP.TakePrice(playerData, FinalRewardType.Diamond, Price);
}
