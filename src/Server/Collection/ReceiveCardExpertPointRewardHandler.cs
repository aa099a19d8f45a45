namespace ZarnGame.Server;

public sealed class ReceiveCardExpertPointRewardHandler : RequestHandler<ReceiveCardExpertPointRewardRequest, ReceiveCardExpertPointRewardResponse>
{
    protected override GameOPResultCode Handle(ReceiveCardExpertPointRewardRequest request, ReceiveCardExpertPointRewardResponse response, Account sender)
    {
        var claim = new ReceiveCardExpertPointRewardGOP(request.cardID, request.useTime);
        if (!claim.execute(sender.Data).IsGeneralSuccsess())
            return claim.result;
        (response.finalRewardData, response.chestRewards) = Get<Rewards>().Grant(sender, claim.rewardContentExcel!.rewardId);
        Get<ExpertClaimTable>().Record(sender, request.cardID, request.useTime);
        return claim.result;
    }
}
