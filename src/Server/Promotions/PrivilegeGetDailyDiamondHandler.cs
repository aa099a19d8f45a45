/*
 * Passes the price and function IDs to the daily receive operation, null ones as empty strings,
 * and returns its result unchanged.
 */
namespace ZarnGame.Server;

public sealed class PrivilegeGetDailyDiamondHandler : RequestHandler<PrivilegeGetDailyDiamondRequest, PrivilegeGetDailyDiamondResponse>
{
    protected override GameOPResultCode Handle(PrivilegeGetDailyDiamondRequest request, PrivilegeGetDailyDiamondResponse response, Account sender) =>
        new Subscription_DailyReceiveGOP(request.priceID ?? "", request.functionID ?? "").execute(sender.Data);
}
