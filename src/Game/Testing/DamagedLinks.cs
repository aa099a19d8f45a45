using Relay;

namespace ZarnGame.Game;

/// <summary>Links whose messages can be changed on their way to the client, and that can bring it messages which no server has sent.</summary>
public sealed class DamagedLinks(ILinkFactory whole) : ILinkFactory
{
    private Listener? newest;

    /// <summary>Gets each part that arrives, and returns what the client gets.</summary>
    public Func<MessagePart, MessagePart>? Change { get; set; }

    public bool IsInProcess => whole.IsInProcess;

    public IClientLink Create(ILinkListener listener, LinkProtocol protocol) => whole.Create(newest = new Listener(this, listener), protocol);

    /// <summary>Hands the client a message of its newest link.</summary>
    public void Bring(PartKind kind, MessagePart part)
    {
        if (kind == PartKind.Event) newest?.Client.OnEventPart(part);
        else newest?.Client.OnResponsePart(part);
    }

    private sealed class Listener(DamagedLinks links, ILinkListener client) : ILinkListener
    {
        public ILinkListener Client => client;

        public void OnStatusChanged(LinkStatus status) => client.OnStatusChanged(status);

        public void OnResponsePart(MessagePart part) => client.OnResponsePart(links.Change?.Invoke(part) ?? part);

        public void OnEventPart(MessagePart part) => client.OnEventPart(links.Change?.Invoke(part) ?? part);
    }
}
