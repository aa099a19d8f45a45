namespace ZarnGame.Server;

public sealed class ReceiveLoginNthDayRewardHandler : RequestHandler<ReceiveLoginNthDayRewardRequest, ReceiveLoginNthDayRewardResponse>
{
    protected override GameOPResultCode Handle(ReceiveLoginNthDayRewardRequest request, ReceiveLoginNthDayRewardResponse response, Account sender)
    {
        var claim = new ReceiveLoginNthDayRewardGOP();
        if (claim.execute(sender.Data).IsGeneralSuccsess())
            (response.directRewards, response.chestRewards) = Get<Rewards>().Grant(sender, claim.nextToReceive!.RewardID);
        return claim.result;
    }
}
