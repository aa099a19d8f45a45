/*
 * Claims a card's reward for a given level, filling the response with the rewards and chests.
 */
namespace ZarnGame.Server;

public sealed class ReceiveCardUnlockRewardHandler : RequestHandler<ReceiveCardUnlockRewardRequest, ReceiveCardUnlockRewardResponse>
{
    protected override GameOPResultCode Handle(ReceiveCardUnlockRewardRequest request, ReceiveCardUnlockRewardResponse response, Account sender)
    {
        var claim = new ReceiveCardUnlockRewardGOP(request.cardID, request.levelOfReward);
        var result = Get<Rewards>().Claim(sender, claim, out response.finalRewardData, out response.chestRewards);
        // A refused claim leaves no entry, so the table lists only rewards that were granted.
        if (result.IsGeneralSuccsess()) Get<UnlockClaimTable>().Record(sender, request.cardID, request.levelOfReward);
        return result;
    }
}
