/*
 * Claims the accumulated payment reward that the request names through Rewards, which fills both
 * reward fields of the response and decides the result.
 */
namespace ZarnGame.Server;

public sealed class ReceiveAccumulatePayRewardHandler : RequestHandler<ReceiveAccumulatePayRewardRequest, ReceiveAccumulatePayRewardResponse>
{
    protected override GameOPResultCode Handle(ReceiveAccumulatePayRewardRequest request, ReceiveAccumulatePayRewardResponse response, Account sender) =>
        Get<Rewards>().Claim(sender, new ReceiveAccumulatePayRewardGOP(request.excelID), out response.directRewards, out response.chestRewards);
}
