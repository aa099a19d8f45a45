namespace ZarnGame.Server;

/// <summary>One client's connection, before and after its login.</summary>
public sealed class ClientConnection
{
    private readonly GameServer server;
    private int lastEventId;

    internal ClientConnection(GameServer server, IServerLink link)
    {
        this.server = server;
        Link = link;
        Intake = new RequestIntake(server.Options.Limits);
    }

    /// <summary>The account that is logged in; <c>null</c> before the login and after it has ended.</summary>
    public string? PlayerKey { get; internal set; }

    public bool IsOpen { get; internal set; } = true;

    public string RemoteAddress => Link.RemoteAddress;

    internal IServerLink Link { get; }

    internal RequestIntake Intake { get; }

    internal ServerTimer? LoginDeadline { get; set; }

    /// <summary>The latest login that reached the password check.</summary>
    internal Reply? PendingLogin { get; set; }

    internal int FailedLogins { get; set; }

    /// <summary>Encodes the event now and sends it after the commit.</summary>
    public void Send(EventBase message) => SendEvent(message.Code, OperationBase.Serialize(message));

    internal void SendEvent(int code, string text) => server.Transaction.Events.Add(new OutgoingMessage(Link, PartKind.Event, ++lastEventId, code, text));
}
