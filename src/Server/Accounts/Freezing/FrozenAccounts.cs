/*
 * Brings the accounts' isFrozen flags in line with the frozen list whenever the file's time
 * changes. OnStart makes the first pass, and Follow then schedules itself again and again. The
 * is_frozen column lets it query the accounts that may have to be freed.
 */
namespace ZarnGame.Server;

/// <summary>Freezes and frees accounts as the <see cref="FrozenList"/> says, within seconds, and logs out who is online.</summary>
internal sealed class FrozenAccounts : ServerService, IStartHook, IAccountColumns
{
    private static readonly TimeSpan Interval = TimeSpan.FromSeconds(5);

    private FrozenList list = null!;
    /// <summary>
    /// Null until the first pass, which therefore applies the list even if the file hasn't changed
    /// since the last run.
    /// </summary>
    private DateTime? appliedAt;

    public IEnumerable<(string Name, Func<Account, object?> ValueOf)> AccountColumns => [("is_frozen", static account => account.Player.isFrozen)];

    public void OnStart()
    {
        list = new FrozenList(Server.Options.DataFolder);
        Follow();
    }

    private void Follow()
    {
        // Scheduled before the early return below, which would otherwise end the loop.
        Server.After(Interval, Follow);
        if (list.ChangedAt == appliedAt) return;
        // Noted before the keys are read, so a later write shows up as a new time on the next
        // pass.
        appliedAt = list.ChangedAt;
        var wanted = list.Keys;
        foreach (var account in Accounts.FindAll($"WHERE is_frozen = {true}").Where(account => !wanted.Contains(account.Key))) account.Player.isFrozen = false;
        // Unknown keys are dropped, and accounts already frozen are skipped.
        foreach (var account in wanted.Select(Accounts.Find).OfType<Account>().Where(static account => !account.Player.isFrozen))
        {
            account.Player.isFrozen = true;
            if (Server.Presence.ConnectionOf(account.Key) is not { } connection) continue;
            // Sent before LogOut, which detaches the connection from the player.
            connection.Send(new ForceLogOutEvent(GameOPResultCode.AccountFrozenError));
            Server.Presence.LogOut(connection);
        }
    }
}
