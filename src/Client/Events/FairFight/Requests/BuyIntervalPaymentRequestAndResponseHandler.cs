/*
 * Buys one interval payment. The waiting panel is up from before the request leaves until a
 * response comes in, and a successful purchase is then booked in the local player's data.
 */
namespace ZarnGame.Client;

public sealed class BuyIntervalPaymentRequestAndResponseHandler(
    int intervalId, EBuyIntervalPaymentType targetType, string otherId, Action<BuyIntervalPaymentResponse>? callback = null)
    : TemplateRequestAndResponseHandler<BuyIntervalPaymentResponse>(callback)
{
    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    public override void Send()
    {
        Screens.PopupDirectly<WaitingPanel>();
        Send(new BuyIntervalPaymentRequest(intervalId, targetType, otherId));
    }

    public override void ErrorHandle(GameOPResultCode errorCode) => Screens.ShowErrorMessage(errorCode, 1.5f);

    protected override void Handle(BuyIntervalPaymentResponse response)
    {
        Screens.ClosePopupDirectly<WaitingPanel>();
        base.Handle(response);
    }

    protected override void OnSuccess(BuyIntervalPaymentResponse response)
    {
        if (response.intervalePayment is not { } record) return;
        (Player.intervalPaymentManager ??= new()).AddItem(record);
        // The step is looked up by payment id and fromValue, and its price is applied to the local
        // player as a reward operation. Without a matching step the record stays added and no
        // price is applied.
        if (IntervalPaymentExcelManager.Instance.GetItem(record.paymentId, record.fromValue) is { } step) new ApplyFinalRewardGOP(step.Price).execute(Player);
        connectionController.UpdatePlayerStat();
    }
}
