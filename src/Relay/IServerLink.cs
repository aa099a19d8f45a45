namespace Relay;

/// <summary>The server's end of one connection. Its members never block.</summary>
public interface IServerLink
{
    /// <summary>The client's IP address without the port.</summary>
    string RemoteAddress { get; }

    /// <summary>Sends a part of a response or an event. Does nothing once the link has ended.</summary>
    void Send(PartKind kind, MessagePart part);

    /// <summary>Ends the link after the parts already sent; the client reports <paramref name="status"/>.</summary>
    void Close(LinkStatus status);
}

/// <summary>What listeners tell a server. Calls come from any thread, in order for each link.</summary>
public interface ILinkAcceptor
{
    void OnOpened(IServerLink link);

    void OnPart(IServerLink link, MessagePart part);

    /// <summary>Called exactly once for every opened link, whichever side ended it.</summary>
    void OnClosed(IServerLink link);
}
