/*
 * Resets the round on the server and then on the local player. The operation is checked locally
 * before the request goes out, and the same operation object is applied once the server has
 * agreed.
 */
namespace ZarnGame.Client;

public sealed class ResetPvPFairDataThisRoundRequestAndResponseHandler(
    Action<ResetPvPFairDataThisRoundResponse>? callback, int adKey = AdRules.NoAdKey, bool isRewarded = false)
    : TemplateRequestAndResponseHandler<ResetPvPFairDataThisRoundResponse>(callback)
{
    private readonly ResetPvPFairDataThisRoundGOP gop = new();
    private PlayerData? checkedPlayer;

    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    public override void Send()
    {
        // Keeps the player object that the check ran on, so that OnSuccess can compare it with the
        // current one. If the check isn't accepted, nothing is sent.
        if (Accept(gop.check(checkedPlayer = Player))) Send(new ResetPvPFairDataThisRoundRequest(adKey, isRewarded));
    }

    public override void ErrorHandle(GameOPResultCode errorCode) => Screens.ShowErrorMessage(errorCode);

    protected override void OnSuccess(ResetPvPFairDataThisRoundResponse response)
    {
        // A request that was held during a reconnect was checked against a copy that has been replaced since.
        if (Player == checkedPlayer) gop.ApplyAsChecked(Player);
        else gop.execute(Player);
        connectionController.UpdatePlayerStat();
    }
}
