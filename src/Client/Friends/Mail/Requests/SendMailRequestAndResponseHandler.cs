/*
 * Sends a mail to a list of receivers. A refusal shows an error message, while success is left to
 * the callback.
 */
namespace ZarnGame.Client;

public sealed class SendMailRequestAndResponseHandler(List<string> receivers, string title, string content, Action<SendMailResponse>? callback = null)
    : TemplateRequestAndResponseHandler<SendMailResponse>(callback)
{
    public override void Send() => Send(new SendMailRequest(receivers, title, content), new SendMailGOP());

    public override void ErrorHandle(GameOPResultCode errorCode) => Screens.ShowErrorMessage(errorCode, 1.5f);
}
