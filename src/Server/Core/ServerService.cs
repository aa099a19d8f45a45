namespace ZarnGame.Server;

/// <summary>
/// The base of everything a server is made of: handlers, tables, calendar jobs and the state of features. Each server creates one instance of
/// every concrete subclass, using the constructor without arguments. <see cref="Server"/> is set after construction.
/// </summary>
public abstract class ServerService
{
    public GameServer Server { get; internal set; } = null!;

    /// <summary>Services with the same hook are called by ascending order, then by class name.</summary>
    public virtual int Order => 0;

    protected AccountTable Accounts => Server.Accounts;

    protected DateTime Now => Server.Now;

    protected T Get<T>() where T : ServerService => Server.Get<T>();
}
