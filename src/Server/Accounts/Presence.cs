namespace ZarnGame.Server;

/// <summary>Who is logged in, and what they are doing.</summary>
public sealed class Presence : ServerService
{
    private readonly SortedDictionary<string, ClientConnection> online = new(StringComparer.Ordinal);

    /// <summary>The people who are logged in, in key order.</summary>
    public IReadOnlyCollection<string> OnlineKeys => online.Keys;

    public bool IsOnline(string playerKey) => online.ContainsKey(playerKey);

    public ClientConnection? ConnectionOf(string playerKey) => online.GetValueOrDefault(playerKey);

    /// <summary>What the first <see cref="IStatusSource"/> says that knows the player; otherwise online or offline.</summary>
    public PeerCurrentStatus StatusOf(string playerKey)
    {
        foreach (var source in Server.All<IStatusSource>())
        {
            if (source.StatusOf(playerKey) is { } status) return status;
        }
        return IsOnline(playerKey) ? PeerCurrentStatus.Online : PeerCurrentStatus.Offline;
    }

    /// <summary>
    /// Calls the <see cref="IStatusHook"/>s, which refresh the player's row for friends and union mates. Logins and logouts announce themselves;
    /// call it when a status source's answer changes, or the player's name or portrait.
    /// </summary>
    public void AnnounceStatus(string playerKey)
    {
        var status = StatusOf(playerKey);
        foreach (var hook in Server.All<IStatusHook>()) hook.OnStatusChanged(playerKey, status);
    }

    internal void LogIn(ClientConnection connection, Account account)
    {
        if (ConnectionOf(account.Key) is { } older)
        {
            // The older client hangs up on this event. Closing its link here would show it a second, misleading message.
            older.Send(new ForceLogOutEvent(GameOPResultCode.Disconnect_DupicateLogin));
            LogOut(older);
        }
        Bind(connection, account.Key);
        connection.LoginDeadline?.Cancel();
        Server.OnRollback(() => Unbind(connection));
        NoteLogin(account);
        AnnounceStatus(account.Key);
    }

    /// <summary>Counts the day and renews what a login renews. A new date counts as a login, too, for players who stay online.</summary>
    internal void NoteLogin(Account account)
    {
        var player = account.Player;
        if (player.lastLoginTime.Date < Now.Date) player.loginDaysCount++;
        player.prevLoginTime = player.lastLoginTime;
        player.lastLoginTime = player.lastLoginOrLogoutTime = Now;
        foreach (var hook in Server.All<ILoginHook>()) hook.OnLoggedIn(account);
    }

    internal void LogOut(ClientConnection connection)
    {
        if (connection.PlayerKey is not { } key) return;
        Unbind(connection);
        if (connection.IsOpen)
        {
            Server.OnRollback(() => Bind(connection, key));
            Get<Connections>().ExpectLogin(connection);
        }
        var account = Accounts[key];
        account.Player.lastLoginOrLogoutTime = Now;
        foreach (var hook in Server.All<ILogoutHook>()) hook.OnLoggedOut(account);
        AnnounceStatus(key);
    }

    private void Bind(ClientConnection connection, string key)
    {
        online[key] = connection;
        connection.PlayerKey = key;
    }

    private void Unbind(ClientConnection connection)
    {
        online.Remove(connection.PlayerKey!);
        connection.PlayerKey = null;
    }
}

/// <summary>A feature that keeps players busy: a queue, a room, a computer account's day.</summary>
public interface IStatusSource
{
    /// <summary><c>null</c> if this feature has nothing to say about the player.</summary>
    PeerCurrentStatus? StatusOf(string playerKey);
}

public interface IStatusHook
{
    void OnStatusChanged(string playerKey, PeerCurrentStatus status);
}
