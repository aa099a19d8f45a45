/*
 * Claims a login-day reward through Rewards, which fills both lists; nothing from the request is
 * passed on, so clients can't choose the day.
 */
namespace ZarnGame.Server;

public sealed class ReceiveLoginNthDayRewardHandler : RequestHandler<ReceiveLoginNthDayRewardRequest, ReceiveLoginNthDayRewardResponse>
{
    protected override GameOPResultCode Handle(ReceiveLoginNthDayRewardRequest request, ReceiveLoginNthDayRewardResponse response, Account sender) =>
        Get<Rewards>().Claim(sender, new ReceiveLoginNthDayRewardGOP(), out response.directRewards, out response.chestRewards);
}
