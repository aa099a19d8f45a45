namespace Relay;

/// <summary>The place where a server inside the process listens. It outlives the server, so clients can reconnect after a restart.</summary>
public sealed class InProcessEndpoint
{
    private volatile ILinkAcceptor? acceptor;

    /// <summary>The server that takes new links; <c>null</c> while none is running.</summary>
    public ILinkAcceptor? Acceptor
    {
        get => acceptor;
        set => acceptor = value;
    }
}
