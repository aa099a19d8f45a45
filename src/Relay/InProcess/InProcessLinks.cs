namespace Relay;

/// <summary>One client's links to a server in the same process: no threads, no encryption, addresses ignored. Tests can cut them.</summary>
public sealed class InProcessLinks(InProcessEndpoint endpoint) : ILinkFactory
{
    private readonly List<InProcessLink> links = [];

    public bool IsInProcess => true;

    /// <summary>While true, attempts to connect end in <see cref="LinkStatus.CannotConnect"/>.</summary>
    public bool IsOffline { get; set; }

    /// <summary>Where the server believes the client to be.</summary>
    public string Address { get; init; } = "127.0.0.1";

    /// <summary>Sees every part in either direction. Returning true loses that part and cuts its link.</summary>
    public Func<PartKind, MessagePart, bool>? CutWhen { get; set; }

    internal ILinkAcceptor? Acceptor => IsOffline ? null : endpoint.Acceptor;

    public IClientLink Create(ILinkListener listener, LinkProtocol protocol)
    {
        var link = new InProcessLink(this, listener);
        lock (links)
        {
            links.RemoveAll(old => old.HasEnded);
            links.Add(link);
        }
        return link;
    }

    /// <summary>Breaks every open link. Parts already sent still arrive, followed by <see cref="LinkStatus.Disconnected"/>.</summary>
    public void Cut()
    {
        lock (links)
        {
            foreach (var link in links) link.Close(LinkStatus.Disconnected);
        }
    }
}
