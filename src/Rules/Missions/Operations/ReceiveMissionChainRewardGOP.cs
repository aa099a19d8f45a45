namespace ZarnGame;

/// <summary>Takes the next reward of a ladder. What it is comes with the server's answer.</summary>
public class ReceiveMissionChainRewardGOP(EMissionChainType chainType) : GameOPBase
{
    protected MissionChainExcelEntity? nextToReceive;

    public override GameOPResultCode check(PlayerData playerData)
    {
        if (playerData.missionChain?.GetValueOrDefault(chainType) is not { } chain) return GameOPResultCode.NoSuchMissionChainError;
        if (MissionChainExcelManager.Instance.GetListOfEntityByType(chainType) is not { } steps) return GameOPResultCode.MissionChainExcelError;
        if (chain.NextReceiveProgressIndex >= steps.Count) return GameOPResultCode.AlreadyReceiveAllMissionChainReward;
        nextToReceive = steps[chain.NextReceiveProgressIndex];
        return CountOf(chain, playerData) >= nextToReceive.RequireProgress ? GameOPResultCode.Success : GameOPResultCode.NotEnoughMissionChainProgress;
    }

    protected override void Apply(PlayerData playerData) => playerData.missionChain![chainType].NextReceiveProgressIndex++;

    /// <summary>None for a ladder that nothing counts for.</summary>
    private int? CountOf(PlayerMissionChainDBEntity chain, PlayerData playerData) =>
        MChainCheckRuleExcelManager.Instance.GetDataByID(chainType.ToString())?.missionChainCheckRule switch
        {
            EMissionChainCheckRule.TotalLoginDayCount => playerData.playerDBEntity?.loginDaysCount,
            EMissionChainCheckRule.HighestEloReward => playerData.playerDBEntity?.HighestELO,
            EMissionChainCheckRule.ByProgress => chain.NowProgress,
            _ => null,
        };
}
