/*
 * Hands the claim for the activity named in the request to Rewards, which fills both reward lists;
 * a missing name goes on as an empty string.
 */
namespace ZarnGame.Server;

public sealed class ReceiveLoginNActivityRewardHandler : RequestHandler<ReceiveLoginNActivityRewardRequest, ReceiveLoginNActivityRewardResponse>
{
    protected override GameOPResultCode Handle(ReceiveLoginNActivityRewardRequest request, ReceiveLoginNActivityRewardResponse response, Account sender) =>
        Get<Rewards>().Claim(sender, new ReceiveLoginNActivityRewardGOP(request.activitySubName ?? ""), out response.directRewards, out response.chestRewards);
}
