/*
 * Mails the welcome template to a newly created account; the PostOffice leaves out computer
 * accounts.
 */
namespace ZarnGame.Server;

internal sealed class WelcomeMail : ServerService, IAccountCreatedHook
{
    public const string Template = "Welcome";

    public void OnAccountCreated(Account account) => Get<PostOffice>().Send(account.Key, Template);
}
