/*
 * Sends the requests to ask for a card, donate one, reset the cooldown and cancel a request. Each
 * handler pairs its message with a local operation built from the same arguments.
 */
namespace ZarnGame.Client;

// The requests of the earlier scheme. The chat still sends the reset.

public sealed class AskForCardRequestAndResponseHandler(int cardID) : UnionRequestHandler<AskForCardResponse>(null)
{
    public override void Send()
    {
        var ask = new AskForCardGOP(cardID);
        // An ask that would fail because one is already open is dropped here without a word. Every
        // other result, including other failures, goes on to Send.
        if (ask.check(Player) != GameOPResultCode.AlreadyAskingError) Send(new AskForCardRequest(cardID), ask);
    }

    protected override void Handle(AskForCardResponse response)
    {
        // Runs before the base handles the answer and doesn't look at the result, so the selection
        // popup closes after a refusal too.
        if (OverlapUIManager.HasInstance) Screens.ClosePopupDirectly<SelectCardRequestPopup>();
        base.Handle(response);
    }

    protected override void Show(UnionPanel panel) => panel.UpdateData();
}

public sealed class DonateCardRequestAndResponseHandler(int askingRecordKey, Action<DonateCardResponse>? callback = null)
    : UnionRequestHandler<DonateCardResponse>(callback)
{
    /// <summary>
    /// One instance serves both the check on sending and the change on success, so the donation
    /// applied is the one that was checked.
    /// </summary>
    private readonly DonateCardGOP nowGOP = new(askingRecordKey);

    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    protected override PlayerChange Changes => PlayerChange.Union | PlayerChange.Cards | PlayerChange.Profile;

    public override void Send() => SendChecked(new DonateCardRequest(askingRecordKey), nowGOP);

    protected override void OnSuccess(DonateCardResponse response) => nowGOP.ApplyChecked(Player);
}

public sealed class ResetCardRequestCooldownRequestAndResponseHandler() : UnionRequestHandler<ResetCardRequestCooldownResponse>(null)
{
    public override void Send() => Send(new ResetCardRequestCooldownRequest(), new ResetCardRequestCooldownGOP());

    /// <summary>
    /// Nothing is taken from the answer itself; the player's new state comes through the stat
    /// update.
    /// </summary>
    protected override void OnSuccess(ResetCardRequestCooldownResponse response) => connectionController.UpdatePlayerStat();

    protected override void Show(UnionPanel panel) => panel.UpdateDonateCardTitle();
}

public sealed class CancelCardRequestRequestAndResponseHandler(int recordKey, Action<CancelCardRequestResponse>? callback = null)
    : UnionRequestHandler<CancelCardRequestResponse>(callback)
{
    public override void Send() => SendChecked(new CancelCardRequestRequest(recordKey), new CancelCardRequestGOP(recordKey));
}
