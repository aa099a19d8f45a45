namespace ZarnGame.Server;

public sealed class ReceiveMissionChainRewardHandler : RequestHandler<ReceiveMissionChainRewardRequest, ReceiveMissionChainRewardResponse>
{
    protected override GameOPResultCode Handle(ReceiveMissionChainRewardRequest request, ReceiveMissionChainRewardResponse response, Account sender)
    {
        // The login chain has a request of its own, which adds the daily limit and the price of a late last day.
        if (request.missionChainType == EMissionChainType.LoginNthDayReward)
            return GameOPResultCode.NoSuchMissionChainError;
        var claim = new ReceiveMissionChainRewardGOP(request.missionChainType);
        if (claim.execute(sender.Data).IsGeneralSuccsess())
            (response.directRewards, response.chestRewards) = Get<Rewards>().Grant(sender, claim.nextToReceive!.RewardID);
        return claim.result;
    }
}
