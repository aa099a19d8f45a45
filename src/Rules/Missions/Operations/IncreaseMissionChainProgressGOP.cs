/*
 * Adds to the player's count for one chain, creating the table and the chain's record when they
 * are missing. ReceiveMissionChainRewardGOP reads that count for chains with the ByProgress rule.
 */
namespace ZarnGame;

/// <summary>Adds progress to a reward chain, such as the one for payments.</summary>
public sealed class IncreaseMissionChainProgressGOP(EMissionChainType chainType, float increaseProgress) : GameOPBase
{
    public override GameOPResultCode check(PlayerData playerData) => GameOPResultCode.Success;

    protected override void Apply(PlayerData playerData)
    {
        var chains = playerData.missionChain ??= [];
        if (!chains.TryGetValue(chainType, out var chain))
        {
            chain = new PlayerMissionChainDBEntity { MissionChain_type = chainType, PlayerKey = KeyOf(playerData), lastUpdateTime = TimeControl.GetNowTime() };
            chains[chainType] = chain;
        }
        // The cast drops the fraction of each call: 2.9 adds 2, and 0.5 adds nothing.
        chain.NowProgress += (int)increaseProgress;
    }
}
