namespace ZarnGame.Client;

public sealed class BuyIntervalPaymentRequestAndResponseHandler(
    int intervalId, EBuyIntervalPaymentType targetType, string otherId, Action<BuyIntervalPaymentResponse>? callback = null)
    : TemplateRequestAndResponseHandler<BuyIntervalPaymentResponse>(callback)
{
    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    public override void Send()
    {
        OverlapUIManager.Instance.PopupDirectly<WaitingPanel>();
        Send(new BuyIntervalPaymentRequest(intervalId, targetType, otherId));
    }

    public override void ErrorHandle(GameOPResultCode errorCode) => OverlapUIManager.Instance.ShowErrorMessage(errorCode, 1.5f);

    protected override void Handle(BuyIntervalPaymentResponse response)
    {
        OverlapUIManager.Instance.ClosePopupDirectly<WaitingPanel>();
        base.Handle(response);
    }

    protected override void OnSuccess(BuyIntervalPaymentResponse response)
    {
        if (response.intervalePayment is not { } record) return;
        (Player.intervalPaymentManager ??= new()).AddItem(record);
        if (IntervalPaymentExcelManager.Instance.GetItem(record.paymentId, record.fromValue) is { } step) new ApplyFinalRewardGOP(step.Price).execute(Player);
        connectionController.UpdatePlayerStat();
    }
}
