namespace Relay;

/// <summary>How a client reaches servers: inside the process or over the network.</summary>
public interface ILinkFactory
{
    /// <summary>True if the links do no work of their own, so that a client can service them from its frame without any thread.</summary>
    bool IsInProcess { get; }

    IClientLink Create(ILinkListener listener, LinkProtocol protocol);
}

public enum LinkProtocol
{
    Udp,
    Tcp,
}
