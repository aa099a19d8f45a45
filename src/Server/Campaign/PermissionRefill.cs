namespace ZarnGame.Server;

/// <summary>Refills the story permissions at the login, so that the screens show the day's count before the first start.</summary>
internal sealed class PermissionRefill : ServerService, ILoginHook
{
    public void OnLoggedIn(Account account) => new CheckAndRefillPVEPermission_GOP(Now).execute(account.Data);
}
