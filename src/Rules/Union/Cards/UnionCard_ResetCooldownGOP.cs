/*
 * Prices and performs the end of a player's waiting time. The check refuses requests that belong
 * to others, are full but uncollected or are already sped up, then stores the price in
 * requireDiamond; Apply moves the stored ask time.
 */
namespace ZarnGame;

/// <summary>Ends the wait for the next request. The price comes with the server's answer.</summary>
public sealed class UnionCard_ResetCooldownGOP : UnionCard_BaseGOP
{
    public int requireDiamond { get; private set; }

    public override GameOPResultCode check(PlayerData playerData)
    {
        if (base.check(playerData) is var membership and not GameOPResultCode.Success) return membership;
        var (player, request) = (playerData.playerDBEntity!, playerData.unionAskingCard);
        if (request != null && request.AskingPlayerKey != player.PlayerKey) return GameOPResultCode.DonateDontHaveThatCardError;
        if (request is { IsFull: true, isAlreadyRecieve: false }) return GameOPResultCode.UnionCard_RewardFullCantResetError;
        if (request is { HasSpeedUp: true }) return GameOPResultCode.UnionCard_AlreadyBoostError;
        if (!CardRequestRules.CanAskToday(playerData)) return GameOPResultCode.ReachAskCardLimitError;
        // Without a request, the wait counts from the player's stored time. The price is set
        // before the last two tests, so it can be read after NotEnoughDiamondError too.
        requireDiamond = CardRequestRules.WaitAfter(request?.AskTime ?? player.LastAskCardTime).DiamondPrice;
        if (requireDiamond == 0) return GameOPResultCode.NoNeedToResetCooldownError;
        return player.AccountDiamond < requireDiamond ? GameOPResultCode.NotEnoughDiamondError : GameOPResultCode.Success;
    }

    /// <summary>
    /// Dates the last request one Span back: with a Span of 8 hours, a reset at 12:00 stores 04:00.
    /// </summary>
    protected override void Apply(PlayerData playerData) => playerData.playerDBEntity!.LastAskCardTime = TimeControl.GetNowTime() - CardRequestRules.Span;
}
