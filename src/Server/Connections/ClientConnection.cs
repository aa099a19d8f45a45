namespace ZarnGame.Server;

/// <summary>One client's connection, before and after its login.</summary>
public sealed class ClientConnection
{
    /// <summary>What an event to others costs of <see cref="LoopTime"/>. Clients take up to 60 in a second, and a battle waits behind them.</summary>
    private const double SecondsPerEvent = 0.05;

    private readonly GameServer server;
    private int lastEventId;

    internal ClientConnection(GameServer server, IServerLink link)
    {
        this.server = server;
        Link = link;
        Origin = ZarnGame.Server.Origin.Of(link.RemoteAddress);
        Intake = new RequestIntake(server.Options.Limits);
        LoopTime = new Allowance(server.Options.Limits.LoopSeconds, server.Options.Limits.LoopShare);
    }

    /// <summary>The account that is logged in; <c>null</c> before the login and after it has ended.</summary>
    public string? PlayerKey { get; internal set; }

    public bool IsOpen { get; internal set; } = true;

    /// <summary>The client's session, in which request ids go on from one connection to the next; 0 if they don't.</summary>
    public long RequestSession { get; internal set; }

    /// <summary>
    /// Requests of the session up to this id aren't executed without a stored answer, as they may have been before. Before the login it is the
    /// highest id that the client sends again. <c>null</c> if there are none.
    /// </summary>
    internal int? ForgottenUpTo { get; set; }

    public string RemoteAddress => Link.RemoteAddress;

    /// <summary><c>null</c> for this machine. See <see cref="ZarnGame.Server.Origin"/>.</summary>
    internal string? Origin { get; }

    internal IServerLink Link { get; }

    internal RequestIntake Intake { get; }

    /// <summary>The requests that wait for their turn, led by the one that is being served. Lock it: the link adds to it.</summary>
    internal Queue<(int Id, int Code, string Text)> Waiting { get; } = [];

    /// <summary>Set when the link has closed: the logout, behind the requests that were sent before.</summary>
    internal Action? AfterLastRequest { get; set; }

    /// <summary>The loop's seconds that are left to the connection; after the login, to the account.</summary>
    internal Allowance LoopTime { get; set; }

    internal ServerTimer? LoginDeadline { get; set; }

    /// <summary>The latest login that reached the password check.</summary>
    internal Reply? PendingLogin { get; set; }

    internal int FailedLogins { get; set; }

    /// <summary>Runs work on the loop at this client's cost.</summary>
    internal void UseLoop(Action work)
    {
        var start = server.Uptime;
        work();
        LoopTime.Use((server.Uptime - start).TotalSeconds, server.Uptime);
    }

    /// <summary>Counts what one of the others receives because of this client.</summary>
    internal void PayFor(IEnumerable<OutgoingMessage> events)
    {
        var most = events.Where(message => message.Link != Link).CountBy(static message => message.Link).Max(static count => (int?)count.Value);
        if (most != null) LoopTime.Use(most.Value * SecondsPerEvent, server.Uptime);
    }

    /// <summary>Encodes the event now and sends it after the commit.</summary>
    public void Send(EventBase message) => SendEvent(message.Code, OperationBase.Serialize(message));

    internal void SendEvent(int code, string text) => server.Transaction.Events.Add(new OutgoingMessage(Link, PartKind.Event, ++lastEventId, code, text));
}
