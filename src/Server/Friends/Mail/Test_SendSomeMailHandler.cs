/*
 * Mails the sender the welcome template, then returns the last entry of their playerMail, which is
 * why the sending comes first.
 */
namespace ZarnGame.Server;

public sealed class Test_SendSomeMailHandler : RequestHandler<Test_SendSomeMailRequest, Test_SendSomeMailResponse>
{
    protected override GameOPResultCode Handle(Test_SendSomeMailRequest request, Test_SendSomeMailResponse response, Account sender)
    {
        Get<PostOffice>().Send(sender.Key, WelcomeMail.Template);
        response.Mail = sender.Data.playerMail!.Values.Last();
        return GameOPResultCode.Success;
    }
}
