namespace ZarnGame.Server;

public sealed class ReceiveAccumulatePayRewardHandler : RequestHandler<ReceiveAccumulatePayRewardRequest, ReceiveAccumulatePayRewardResponse>
{
    protected override GameOPResultCode Handle(ReceiveAccumulatePayRewardRequest request, ReceiveAccumulatePayRewardResponse response, Account sender)
    {
        var claim = new ReceiveAccumulatePayRewardGOP(request.excelID);
        if (claim.execute(sender.Data).IsGeneralSuccsess())
            (response.directRewards, response.chestRewards) = Get<Rewards>().Grant(sender, claim.payExcelEntity!.RewardID);
        return claim.result;
    }
}
