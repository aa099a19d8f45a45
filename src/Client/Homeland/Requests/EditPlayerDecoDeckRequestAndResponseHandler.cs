/*
 * Sends an edited homeland deck, as a request and a GOP that share the same edit data; a success
 * makes the connection controller update the player's stat, and an error code is shown as a
 * message.
 */
namespace ZarnGame.Client;

public sealed class EditPlayerDecoDeckRequestAndResponseHandler(Homeland_EditDeck editData, Action<EditPlayerDecoDeckResponse>? callback = null)
    : TemplateRequestAndResponseHandler<EditPlayerDecoDeckResponse>(callback)
{
    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    public override void Send() => Send(new EditPlayerDecoDeckRequest(editData), new EditPlayerDecoDeckGOP(editData));

    public override void ErrorHandle(GameOPResultCode errorCode) => Screens.ShowErrorMessage(errorCode);

    protected override void OnSuccess(EditPlayerDecoDeckResponse response) => connectionController.UpdatePlayerStat();
}
