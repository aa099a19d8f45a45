/*
 * Claims the step at the chain's NextReceiveProgressIndex. The check finds the player's chain, its
 * steps and its rule, keeps the step in nextToReceive and compares the count that the rule selects
 * with the step's requirement. Apply only moves the index on, so a successful check has to come
 * first.
 */
namespace ZarnGame;

/// <summary>Claims the next reward of a chain; the reward itself arrives with the server's answer.</summary>
public class ReceiveMissionChainRewardGOP(EMissionChainType chainType) : GameOPBase, IRewardClaim
{
    public MissionChainExcelEntity? nextToReceive { get; protected set; }

    public string ClaimedRewardId => nextToReceive!.RewardID;

    public override GameOPResultCode check(PlayerData playerData)
    {
        if (playerData.missionChain?.GetValueOrDefault(chainType) is not { } chain) return GameOPResultCode.NoSuchMissionChainError;
        if (MissionChainExcelManager.Instance.GetListOfEntityByType(chainType) is not { } steps) return GameOPResultCode.MissionChainExcelError;
        if (MChainCheckRuleExcelManager.Instance.GetDataByID($"{chainType}") is not { } rule) return GameOPResultCode.MissionChainExcelError;
        // The index starts at 0: with 5 steps, 4 is the last and 5 means that all were taken.
        if (chain.NextReceiveProgressIndex >= steps.Count) return GameOPResultCode.AlreadyReceiveAllMissionChainReward;
        // Set before the progress is compared, so a value here doesn't mean that the check
        // succeeded.
        nextToReceive = steps[chain.NextReceiveProgressIndex];
        // Comparing a null count gives false, so a chain without a progress rule ends as
        // NotEnoughMissionChainProgress.
        return CountOf(rule, chain, playerData) >= nextToReceive.RequireProgress ? GameOPResultCode.Success : GameOPResultCode.NotEnoughMissionChainProgress;
    }

    protected override void Apply(PlayerData playerData) => playerData.missionChain![chainType].NextReceiveProgressIndex++;

    /// <summary><c>null</c> for a chain without a progress rule.</summary>
    private static int? CountOf(MChainCheckRuleExcelEntity rule, PlayerMissionChainDBEntity chain, PlayerData playerData) =>
        rule.missionChainCheckRule switch
        {
            EMissionChainCheckRule.TotalLoginDayCount => playerData.playerDBEntity?.loginDaysCount,
            EMissionChainCheckRule.HighestEloReward => playerData.playerDBEntity?.HighestELO,
            EMissionChainCheckRule.ByProgress => chain.NowProgress,
            _ => null,
        };
}
