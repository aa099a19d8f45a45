/*
 * Joins a client and a server in one process without a thread of its own. What the client sends
 * reaches the server's acceptor directly on the sender's thread, while what the server sends waits
 * in an inbox until the client calls Service. The link is open exactly while the server field is
 * set.
 */
namespace Relay;

/// <summary>Both ends of a connection inside the process.</summary>
internal sealed class InProcessLink(InProcessLinks owner, ILinkListener listener) : IClientLink, IServerLink
{
    private readonly LinkInbox inbox = new(listener);
    /// <summary>
    /// A thread that holds this lock can enter it again, so the server may send or close from
    /// inside the callbacks that run under it.
    /// </summary>
    private readonly Lock gate = new();
    private ILinkAcceptor? server;

    public bool IsConnected => server != null;

    public bool HasEnded { get; private set; }

    public string? Problem => null;

    public string RemoteAddress => owner.Address;

    public bool Connect(string address, string application)
    {
        lock (gate)
        {
            if (HasEnded || IsConnected) return false;
            server = owner.Acceptor;
            if (server == null)
            {
                HasEnded = true;
                inbox.Add(LinkStatus.CannotConnect);
                return true;
            }
            // Both statuses are queued before OnOpened, so anything the server sends from there
            // arrives after them.
            inbox.Add(LinkStatus.Connected);
            inbox.Add(LinkStatus.EncryptionEstablished);
            server.OnOpened(this);
            return true;
        }
    }

    public bool Send(MessagePart part)
    {
        lock (gate)
        {
            if (server == null) return false;
            // As on a real network, the sender doesn't learn that the part was lost.
            if (!CutsAt(PartKind.Request, part)) server.OnPart(this, part);
            return true;
        }
    }

    public void Send(PartKind kind, MessagePart part)
    {
        lock (gate)
        {
            if (server != null && !CutsAt(kind, part)) inbox.Add(kind, part);
        }
    }

    public void Service() => inbox.Deliver();

    public void WaitForInput(TimeSpan timeout) => inbox.Wait(timeout);

    public void Close(LinkStatus status)
    {
        lock (gate)
        {
            if (server is not { } closing) return;
            // Cleared before OnClosed, so a nested Close returns early and the server hears of the
            // end once.
            server = null;
            HasEnded = true;
            inbox.Add(status);
            closing.OnClosed(this);
        }
    }

    public void Dispose()
    {
        Close(LinkStatus.Disconnected);
        HasEnded = true;
        // Drops the status that Close has just queued, too.
        inbox.Clear();
    }

    private bool CutsAt(PartKind kind, MessagePart part)
    {
        if (owner.CutWhen?.Invoke(kind, part) != true) return false;
        Close(LinkStatus.Disconnected);
        return true;
    }
}
