namespace ZarnGame;

/// <summary>Opens the chest of missions; one for mission points costs them.</summary>
public class FinishPointMissionWithoutRewardGOP(int missionKey)
    : FinishBaseMissionGOP(missionKey, EMissionType.MissionChest, GameOPResultCode.ThisIsNotDailyFree)
{
    protected override void Apply(PlayerData playerData)
    {
        if (missionData!.excelEntity!.ruleType == EMissionRuleType.MissionPoint) ReduceMissionPoint(playerData);
        base.Apply(playerData);
    }

    /// <summary>The price is that of the player's arena now.</summary>
    protected virtual void ReduceMissionPoint(PlayerData playerData)
    {
        var price = missionData!.excelEntity!.getRequireProgress(playerData.playerDBEntity!.ArenaLV);
        ApplyFinalRewardGOP.TakePrice(playerData, FinalRewardType.MissionPoint, price);
    }
}
