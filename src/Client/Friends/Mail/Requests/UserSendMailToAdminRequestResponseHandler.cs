/*
 * Sends the player's text to the operator. A refusal only shows a message and closes nothing here;
 * on success the popup's closing is handed to the confirmation as its callback.
 */
namespace ZarnGame.Client;

public sealed class UserSendMailToAdminRequestResponseHandler(string content) : TemplateRequestAndResponseHandler<UserSendMailToAdminResponse>(null)
{
    public override void Send() => Send(new UserSendMailToAdminRequest(content));

    public override void ErrorHandle(GameOPResultCode errorCode) => Screens.ShowErrorMessage(errorCode, 1.5f);

    protected override void OnSuccess(UserSendMailToAdminResponse response) => Screens.Tell(
        Localizer.GetLocalization("UISendMailToServerPanel", "SendSuccess"),
        static () => Screens.ClosePopupDirectly<SendMailToServerPanel>());
}
