namespace ZarnGame.Server;

/// <summary>
/// Renews what a login renews for players who stay online over midnight: their client loads the player again on a new date, instead of logging in.
/// </summary>
internal sealed class LongSessions : ServerService, ILoginHook, ILoadHook
{
    private readonly Dictionary<string, DateTime> renewedOn = [];

    public void OnLoggedIn(Account account) => renewedOn[account.Key] = Now.Date;

    public void OnLoading(Account account)
    {
        if (renewedOn.GetValueOrDefault(account.Key) == Now.Date) return;
        foreach (var hook in Server.All<ILoginHook>()) hook.OnLoggedIn(account);
    }
}
