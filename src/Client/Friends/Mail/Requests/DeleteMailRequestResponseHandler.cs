/*
 * Deletes a mail by sending the request together with its GOP, and announces the mail change on
 * success.
 */
namespace ZarnGame.Client;

public sealed class DeleteMailRequestResponseHandler(int mailKey, Action<DeleteMailResponse>? callback = null)
    : TemplateRequestAndResponseHandler<DeleteMailResponse>(callback)
{
    public override void Send() => Send(new DeleteMailRequest(mailKey), new DeleteMailGOP(mailKey));

    public override void ErrorHandle(GameOPResultCode errorCode)
    {
        // Only a MailRewardError is shown; for other codes this override does nothing.
        if (errorCode == GameOPResultCode.MailRewardError) Screens.ShowErrorMessage(errorCode);
    }

    protected override void OnSuccess(DeleteMailResponse response) => ClientDataController.Instance.NotifyChanged(PlayerChange.Mail);
}
