/*
 * Sells the end of the waiting time for diamonds. The check works out the price and stores it in
 * requireDiamond, and Apply charges that stored amount, so the check has to run first.
 */
namespace ZarnGame;

/// <summary>Pays to end the wait after the last request. It is refused while a current request would block the next one anyway.</summary>
public sealed class ResetCardRequestCooldownGOP : UnionGOPBase
{
    public int requireDiamond { get; private set; }

    public override GameOPResultCode check(PlayerData playerData)
    {
        if (IsFeatureOff) return GameOPResultCode.SystemNotFinishedError;
        if (CardRequestRules.CheckOwnRequestIsOver(playerData) != GameOPResultCode.Success) return GameOPResultCode.NoNeedToResetCooldownError;
        // Keeps the player from paying when no owned card could be asked for today.
        if (!CardRequestRules.CanAskToday(playerData)) return GameOPResultCode.ReachAskCardLimitError;
        var player = playerData.playerDBEntity!;
        requireDiamond = CardRequestRules.WaitAfter(player.LastAskCardTime).DiamondPrice;
        // With a price of 0 there is nothing to sell.
        if (requireDiamond == 0) return GameOPResultCode.NoNeedToResetCooldownError;
        return player.AccountDiamond < requireDiamond ? GameOPResultCode.NotEnoughDiamondError : GameOPResultCode.Success;
    }

    protected override void Apply(PlayerData playerData)
    {
        ApplyFinalRewardGOP.TakePrice(playerData, FinalRewardType.Diamond, requireDiamond);
        // Moves the start of the wait to the earliest possible time, so that the wait counted from
        // it has long run out.
        playerData.playerDBEntity!.LastAskCardTime = DateTime.MinValue;
    }
}
