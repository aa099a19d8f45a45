using System.Diagnostics;
using System.Threading.Channels;

namespace Relay;

/// <summary>Either end of an established connection: sends and receives parts, keeps the link alive, and notices when it ends.</summary>
internal sealed class PartStream(Stream stream, LinkSettings settings)
{
    /// <summary>How long a closing link waits for the peer to take the last frames and hang up.</summary>
    private static readonly TimeSpan Linger = TimeSpan.FromSeconds(2);

    private readonly Channel<byte[]> outgoing = Channel.CreateUnbounded<byte[]>(new() { SingleReader = true });
    private readonly CancellationTokenSource ended = new();
    private int bytesWaiting;
    private int isClosing;
    private long lastHeard = Stopwatch.GetTimestamp();
    private volatile bool hasTimedOut;

    /// <returns>False if the link is closing or has ended.</returns>
    public bool Send(PartKind kind, MessagePart part) => Enqueue(Frame.Encode((byte)kind, part));

    /// <summary>Sends what is waiting, then tells the peer which status to report. Parts that still arrive are dropped.</summary>
    public void Close(LinkStatus status)
    {
        if (Interlocked.Exchange(ref isClosing, 1) == 1) return;
        Enqueue(Frame.Encode(Frame.CloseKind, new MessagePart { Code = (int)status }));
        outgoing.Writer.TryComplete();
        ended.CancelAfter(Linger);
    }

    /// <summary>Runs the link until it ends.</summary>
    /// <param name="receive">Returns false for a part that this end must not get.</param>
    public async Task<LinkStatus> RunAsync(Func<PartKind, MessagePart, bool> receive)
    {
        var helpers = Task.WhenAll(WriteAsync(), WatchAsync());
        try
        {
            return await ReadAsync(receive);
        }
        catch (InvalidDataException)
        {
            return LinkStatus.ExceptionOnReceive;
        }
        catch (Exception fault) when (IsLinkFault(fault))
        {
            return hasTimedOut ? LinkStatus.TimeoutDisconnect : LinkStatus.Disconnected;
        }
        finally
        {
            outgoing.Writer.TryComplete();
            await ended.CancelAsync();
            await helpers;
        }
    }

    /// <summary>What sockets, TLS and cancellation throw when a link breaks.</summary>
    public static bool IsLinkFault(Exception fault) =>
        fault is IOException or OperationCanceledException or ObjectDisposedException or System.Net.Sockets.SocketException
            or System.Security.Authentication.AuthenticationException;

    private bool Enqueue(byte[] frame)
    {
        if (!outgoing.Writer.TryWrite(frame)) return false;
        if (Interlocked.Add(ref bytesWaiting, frame.Length) <= settings.MaxBytesWaiting) return true;
        outgoing.Writer.TryComplete();
        _ = ended.CancelAsync();
        return false;
    }

    private async Task<LinkStatus> ReadAsync(Func<PartKind, MessagePart, bool> receive)
    {
        var header = new byte[Frame.HeaderLength];
        while (true)
        {
            var (kind, part) = await Frame.ReadAsync(stream, header, ended.Token);
            Volatile.Write(ref lastHeard, Stopwatch.GetTimestamp());
            if (kind == Frame.CloseKind)
            {
                var reason = (LinkStatus)part.Code;
                return reason is LinkStatus.DisconnectByServer or LinkStatus.DisconnectByServerLogic ? reason : LinkStatus.Disconnected;
            }
            if (kind != Frame.HeartbeatKind && Volatile.Read(ref isClosing) == 0 && !receive((PartKind)kind, part)) return LinkStatus.ExceptionOnReceive;
        }
    }

    private async Task WriteAsync()
    {
        try
        {
            await foreach (var frame in outgoing.Reader.ReadAllAsync(ended.Token))
            {
                await stream.WriteAsync(frame, ended.Token);
                Interlocked.Add(ref bytesWaiting, -frame.Length);
            }
        }
        catch (Exception fault) when (IsLinkFault(fault))
        {
            // The reader gets a moment to find a close frame that says why.
            ended.CancelAfter(Linger);
        }
    }

    private async Task WatchAsync()
    {
        using var ticks = new PeriodicTimer(settings.SilenceTimeout / 4);
        await using var stop = ended.Token.Register(ticks.Dispose);
        while (await ticks.WaitForNextTickAsync())
        {
            hasTimedOut = Stopwatch.GetElapsedTime(Volatile.Read(ref lastHeard)) > settings.SilenceTimeout;
            if (hasTimedOut) await ended.CancelAsync();
            else Enqueue(Frame.Encode(Frame.HeartbeatKind, default));
        }
    }
}
