namespace ZarnGame;

public sealed class ReceiveMissionChainRewardHandler : RequestHandler<ReceiveMissionChainRewardRequest, ReceiveMissionChainRewardResponse>
{
    protected override GameOPResultCode Handle(ReceiveMissionChainRewardRequest request, ReceiveMissionChainRewardResponse response, Account sender)
    {
        var claim = new ReceiveMissionChainRewardGOP(request.missionChainType);
        if (claim.execute(sender.Data).IsGeneralSuccsess())
            (response.directRewards, response.chestRewards) = Get<Rewards>().Grant(sender, claim.nextToReceive!.RewardID);
        return claim.result;
    }
}
