namespace ZarnGame.Server;

/// <summary>
/// Treats a new date as a login for players who stay online over midnight: their client loads the player again, instead of logging in.
/// </summary>
internal sealed class LongSessions : ServerService, ILoadHook
{
    /// <summary>Before the hooks that hand out what a login adds.</summary>
    public override int Order => -1;

    public void OnLoading(Account account)
    {
        if (account.Player.lastLoginTime.Date < Now.Date) Server.Presence.NoteLogin(account);
    }
}
