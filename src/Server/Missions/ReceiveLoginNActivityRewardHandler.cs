namespace ZarnGame.Server;

public sealed class ReceiveLoginNActivityRewardHandler : RequestHandler<ReceiveLoginNActivityRewardRequest, ReceiveLoginNActivityRewardResponse>
{
    protected override GameOPResultCode Handle(ReceiveLoginNActivityRewardRequest request, ReceiveLoginNActivityRewardResponse response, Account sender)
    {
        var claim = new ReceiveLoginNActivityRewardGOP(request.activitySubName ?? "");
        if (claim.execute(sender.Data).IsGeneralSuccsess())
            (response.directRewards, response.chestRewards) = Get<Rewards>().Grant(sender, claim.nextToGet!.RewardID);
        return claim.result;
    }
}
