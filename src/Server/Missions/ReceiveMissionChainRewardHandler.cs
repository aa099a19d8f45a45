namespace ZarnGame.Server;

public sealed class ReceiveMissionChainRewardHandler : RequestHandler<ReceiveMissionChainRewardRequest, ReceiveMissionChainRewardResponse>
{
    protected override GameOPResultCode Handle(ReceiveMissionChainRewardRequest request, ReceiveMissionChainRewardResponse response, Account sender)
    {
        // The login chain has a request of its own, which adds the daily limit and the price of a late last day.
        return request.missionChainType == EMissionChainType.LoginNthDayReward
            ? GameOPResultCode.NoSuchMissionChainError
            : Get<Rewards>().Claim(sender, new ReceiveMissionChainRewardGOP(request.missionChainType), out response.directRewards, out response.chestRewards);
    }
}
