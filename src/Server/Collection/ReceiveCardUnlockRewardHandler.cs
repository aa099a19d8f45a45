namespace ZarnGame.Server;

public sealed class ReceiveCardUnlockRewardHandler : RequestHandler<ReceiveCardUnlockRewardRequest, ReceiveCardUnlockRewardResponse>
{
    protected override GameOPResultCode Handle(ReceiveCardUnlockRewardRequest request, ReceiveCardUnlockRewardResponse response, Account sender)
    {
        var claim = new ReceiveCardUnlockRewardGOP(request.cardID, request.levelOfReward);
        if (!claim.execute(sender.Data).IsGeneralSuccsess())
            return claim.result;
        (response.finalRewardData, response.chestRewards) = Get<Rewards>().Grant(sender, claim.rewardContentExcel!.rewardId);
        Get<UnlockClaimTable>().Record(sender, request.cardID, request.levelOfReward);
        return claim.result;
    }
}
