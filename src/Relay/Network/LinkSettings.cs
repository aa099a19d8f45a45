namespace Relay;

/// <summary>The limits of network links, for both ends.</summary>
public sealed record LinkSettings
{
    /// <summary>For connecting and the TLS handshake together.</summary>
    public TimeSpan ConnectTimeout { get; init; } = TimeSpan.FromSeconds(9);

    /// <summary>A link that hears nothing for this long has timed out. An idle link sends a heartbeat four times as often.</summary>
    public TimeSpan SilenceTimeout { get; init; } = TimeSpan.FromSeconds(10);

    /// <summary>A peer that lets more than this pile up unread is dropped.</summary>
    public int MaxBytesWaiting { get; init; } = 8_000_000;

    /// <summary>Unfinished handshakes that a host accepts from one IP address.</summary>
    public int MaxHandshakesPerAddress { get; init; } = 256;
}
