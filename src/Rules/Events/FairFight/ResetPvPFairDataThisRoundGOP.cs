/*
 * Checks whether a round can be reset, then closes it and takes the diamonds. check must succeed
 * first on the same object, as it stores the round and the price that Apply relies on.
 */
namespace ZarnGame;

/// <summary>Ends the player's round of the fair fight for diamonds, so that the next battle begins a new one.</summary>
public class ResetPvPFairDataThisRoundGOP(bool ignoreDiamondCheck = false) : GameOPBase
{
    public PvPFairFightPlayerMainDBEntity? nowPlayerRoundData { get; private set; }
    public int requireDiamond { get; private set; }

    public override GameOPResultCode check(PlayerData playerData)
    {
        if (playerData.currentPvPFairFightEvent is not { EventIsFightable: true } current) return GameOPResultCode.PvPFairFightResetData_EventClose;
        nowPlayerRoundData = playerData.GetCurrentPvPFairFightRoundData(current.key);
        if (nowPlayerRoundData == null) return GameOPResultCode.PvPFairFightResetData_NotDataToReset;

        // The price depends on how many rounds the player has had in this occurrence.
        requireDiamond = PvPFairFightResetExcelManager.Instance.GetRequireDiamond(current.singleBattleId, playerData.GetTotalRoundsOfPvPFairFight(current.key));
        // ignoreDiamondCheck skips only the balance test; the price is still set, and Apply still
        // deducts it.
        return !ignoreDiamondCheck && playerData.playerDBEntity!.AccountDiamond < requireDiamond
            ? GameOPResultCode.PvPFairFightResetData_NotEnoughDiamond
            : GameOPResultCode.Success;
    }

    /// <summary>
    /// Pays through the reward operation with a negative quantity: a price of 50 becomes -50
    /// diamonds.
    /// </summary>
    public void DiamondReduce(PlayerData playerData) =>
        new ApplyFinalRewardGOP(new FinalRewardData { rewards = [new() { rewardType = FinalRewardType.Diamond, quantity = -requireDiamond }] })
            .execute(playerData);

    protected override void Apply(PlayerData playerData)
    {
        nowPlayerRoundData!.IsActiveRound = false;
        DiamondReduce(playerData);
    }
}
