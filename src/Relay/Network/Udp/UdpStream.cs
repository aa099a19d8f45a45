using System.Threading.Channels;
using LiteNetLib;

namespace Relay;

/// <summary>A stream of bytes over a peer's reliable ordered channel. Only the asynchronous members work.</summary>
/// <param name="onDisposed">Releases what the stream owns beside the peer.</param>
internal sealed class UdpStream(NetPeer peer, Action? onDisposed = null) : Stream
{
    /// <summary>Identifies this protocol in a connection request. It is not a secret.</summary>
    public const string ProtocolName = "tolvane-relay/1";

    /// <summary>Writing waits beyond this, so that a slow peer shows as bytes waiting in the <see cref="PartStream"/>.</summary>
    private const int MaxPacketsUnsent = 256;

    private const int MaxPacketsUnread = 16_384;

    private readonly Channel<byte[]> received = Channel.CreateBounded<byte[]>(new BoundedChannelOptions(MaxPacketsUnread) { SingleReader = true });
    private ReadOnlyMemory<byte> rest;
    private int isDisposed;

    // By default the library prints to the console, also for any stranger's bad packet. Failures that matter reach the caller anyway.
    static UdpStream() => NetDebug.Logger = new SilentLogger();

    public override bool CanRead => true;

    public override bool CanWrite => true;

    public override bool CanSeek => false;

    public override long Length => throw new NotSupportedException();

    public override long Position { get => throw new NotSupportedException(); set => throw new NotSupportedException(); }

    /// <summary>A manager that hands each peer's packets to the stream in its <c>Tag</c>, on the socket's thread.</summary>
    public static NetManager CreateManager(EventBasedNetListener events)
    {
        events.NetworkReceiveEvent += static (from, packet, _, method) => (from.Tag as UdpStream)?.Receive(packet.GetRemainingBytes(), method);
        events.PeerDisconnectedEvent += static (gone, _) => (gone.Tag as UdpStream)?.received.Writer.TryComplete();
        // Silence is judged by the PartStream, which reports it as a timeout; this one only clears up.
        return new NetManager(events) { UnsyncedEvents = true, AutoRecycle = true, DisconnectTimeout = 20_000, MaxFragmentsCount = 1 };
    }

    public override async ValueTask<int> ReadAsync(Memory<byte> buffer, CancellationToken cancel = default)
    {
        while (rest.IsEmpty)
        {
            if (!await received.Reader.WaitToReadAsync(cancel)) return 0;
            received.Reader.TryRead(out byte[]? packet);
            rest = packet;
        }
        var count = Math.Min(buffer.Length, rest.Length);
        rest[..count].CopyTo(buffer);
        rest = rest[count..];
        return count;
    }

    public override async ValueTask WriteAsync(ReadOnlyMemory<byte> buffer, CancellationToken cancel = default)
    {
        while (peer.ConnectionState == ConnectionState.Connected && peer.GetPacketsCountInReliableQueue(0, ordered: true) > MaxPacketsUnsent)
            await Task.Delay(5, cancel);
        if (peer.ConnectionState != ConnectionState.Connected) throw new IOException("The UDP connection has ended.");
        while (!buffer.IsEmpty)
        {
            var count = Math.Min(buffer.Length, peer.GetMaxSinglePacketSize(DeliveryMethod.ReliableOrdered));
            peer.Send(buffer.Span[..count], DeliveryMethod.ReliableOrdered);
            buffer = buffer[count..];
        }
        // Without this the packets would wait for the manager's next update, up to 15 ms.
        peer.NetManager.TriggerUpdate();
    }

    public override void Flush() { }

    public override Task FlushAsync(CancellationToken cancel) => Task.CompletedTask;

    public override int Read(byte[] buffer, int offset, int count) => throw new NotSupportedException();

    public override void Write(byte[] buffer, int offset, int count) => throw new NotSupportedException();

    public override long Seek(long offset, SeekOrigin origin) => throw new NotSupportedException();

    public override void SetLength(long value) => throw new NotSupportedException();

    protected override void Dispose(bool disposing)
    {
        if (Interlocked.Exchange(ref isDisposed, 1) == 1) return;
        received.Writer.TryComplete();
        peer.Disconnect();
        onDisposed?.Invoke();
    }

    private void Receive(byte[] packet, DeliveryMethod method)
    {
        if (method != DeliveryMethod.ReliableOrdered || !received.Writer.TryWrite(packet)) received.Writer.TryComplete();
    }

    private sealed class SilentLogger : INetLogger
    {
        public void WriteNet(NetLogLevel level, string text, params object[] arguments) { }
    }
}
