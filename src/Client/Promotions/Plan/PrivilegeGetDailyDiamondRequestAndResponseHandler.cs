/*
 * Claims the daily gift of one subscription, named by its price id and function name. Send passes
 * the request on together with nowGOP, and OnSuccess takes the gift from that same object, not
 * from the response. SendPrivilegeDailyDiamond is the short way in: it creates a handler and sends
 * it.
 */
namespace ZarnGame.Client;

/// <summary>Collects a subscription's daily gift. The callback sees the player with the gift.</summary>
public sealed class PrivilegeGetDailyDiamondRequestAndResponseHandler(
    string priceID, string funcName, Action<PrivilegeGetDailyDiamondResponse>? callback = null)
    : CardRewardClaimHandler<PrivilegeGetDailyDiamondResponse>(callback)
{
    private readonly Subscription_DailyReceiveGOP nowGOP = new(priceID, funcName);

    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    public override void Send() => Send(new PrivilegeGetDailyDiamondRequest(priceID, funcName), nowGOP);

    public override void ErrorHandle(GameOPResultCode errorCode) => Screens.ShowErrorMessage(errorCode);

    protected override void OnSuccess(PrivilegeGetDailyDiamondResponse response)
    {
        // Without a single reward the stats stay as they are, but the change is still announced
        // below. The announcement comes last, so that views which redraw on it find the gift
        // already counted.
        if (nowGOP.singleReward is { } gift) connectionController.UpdatePlayerStat(new FinalRewardData { rewards = [gift] });
        ClientDataController.Instance.NotifyChanged(PlayerChange.Shops | PlayerChange.Items);
    }
}

public partial class ConnectionController
{
    public void SendPrivilegeDailyDiamond(string priceID, string funcName, Action<PrivilegeGetDailyDiamondResponse>? callback = null) =>
        new PrivilegeGetDailyDiamondRequestAndResponseHandler(priceID, funcName, callback).Send();
}
