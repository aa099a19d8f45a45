namespace ZarnGame.Server;

/// <summary>Adds a feature's starting records. It is called for computer accounts too.</summary>
public interface IAccountCreatedHook
{
    void OnAccountCreated(Account account);
}

/// <summary>Adds columns to search and sort the accounts by. They are read once at each start, when the tables are there.</summary>
public interface IAccountColumns
{
    /// <summary>The functions look at nothing but the account.</summary>
    IEnumerable<(string Name, Func<Account, object?> ValueOf)> AccountColumns { get; }
}

/// <summary>
/// Runs in the login's transaction, also on a reconnect, and before the client asks for its data. For players who stay
/// online, it also runs when their client loads them for the first time on a new date.
/// </summary>
public interface ILoginHook
{
    void OnLoggedIn(Account account);
}

/// <summary>Runs before a client gets its whole player, which it may ask for again while it is online. The hook needs to send no event.</summary>
public interface ILoadHook
{
    void OnLoading(Account account);
}

/// <summary>Runs when a player logs out, loses the link or logs in elsewhere. It doesn't run when the server stops.</summary>
public interface ILogoutHook
{
    void OnLoggedOut(Account account);
}

/// <summary>Adds what a client gets with its player data but the account doesn't hold: its union, its friends' status, running events.</summary>
public interface IPlayerDataHook
{
    /// <param name="view">A copy of the account's data that is sent and then dropped.</param>
    void AddToPlayerData(Account account, PlayerData view);
}

/// <summary>Adds to what other players see of an account in lists. The account is for reading only.</summary>
public interface ISmallDataHook
{
    void AddToSmallData(Account account, SmallPlayerData view);
}
