namespace ZarnGame.Client;

public sealed class UserSendMailToAdminRequestResponseHandler(string content) : TemplateRequestAndResponseHandler<UserSendMailToAdminResponse>(null)
{
    public override void Send() => Send(new UserSendMailToAdminRequest(content));

    public override void ErrorHandle(GameOPResultCode errorCode) => OverlapUIManager.Instance.ShowErrorMessage(errorCode, 1.5f);

    protected override void OnSuccess(UserSendMailToAdminResponse response) => OverlapUIManager.Instance.Tell(
        Localizer.GetLocalization("UISendMailToServerPanel", "SendSuccess"),
        static () => OverlapUIManager.Instance.ClosePopupDirectly<SendMailToServerPanel>());
}
