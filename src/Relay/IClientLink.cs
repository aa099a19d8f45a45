namespace Relay;

/// <summary>The client's end of one connection. It connects once, and all its members may be called from any thread.</summary>
public interface IClientLink : IDisposable
{
    /// <summary>True from <see cref="LinkStatus.EncryptionEstablished"/> until the link ends.</summary>
    bool IsConnected { get; }

    /// <summary>Details of the status that ended the link, for the log; <c>null</c> if there are none.</summary>
    string? Problem { get; }

    /// <summary>Starts connecting to "host:port". Returns false if the address is malformed; otherwise a status follows within 10 seconds.</summary>
    bool Connect(string address, string application);

    /// <summary>Sends a part of a request, reliably and in order, without blocking. Parts sent before <see cref="IDisposable.Dispose"/> still go out.</summary>
    /// <returns>False if the link is not connected.</returns>
    bool Send(MessagePart part);

    /// <summary>Passes the statuses and parts that have arrived to the listener, in order, on the calling thread.</summary>
    void Service();

    /// <summary>Blocks until <see cref="Service"/> has something to pass on, or until the timeout.</summary>
    void WaitForInput(TimeSpan timeout);
}

public interface ILinkListener
{
    void OnStatusChanged(LinkStatus status);

    void OnResponsePart(MessagePart part);

    void OnEventPart(MessagePart part);
}
