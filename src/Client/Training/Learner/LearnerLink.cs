using System.Buffers.Binary;
using System.Net.Sockets;
using System.Text;

namespace ZarnGame.Client;

/// <summary>The TCP protocol of a learning server. Each message opens a connection of its own, and nothing here blocks a thread.</summary>
public sealed class LearnerLink(string address, int port)
{
    private const int LongestReply = 4096;

    /// <summary>A frame: the payload's length as four big-endian bytes, then the payload in UTF-8.</summary>
    public static byte[] CreateByteArrayWithPrefix(string word, string state)
    {
        byte[] frame = [0, 0, 0, 0, .. Encoding.UTF8.GetBytes($"{word} 0@{state}")];
        BinaryPrimitives.WriteInt32BigEndian(frame, frame.Length - sizeof(int));
        return frame;
    }

    /// <returns>The trimmed reply; <c>null</c> if none was wanted, or if the exchange failed, which is logged.</returns>
    public async Task<string?> Send(byte[] bytes, bool readsReply, CancellationToken cancel = default)
    {
        using var timeout = CancellationTokenSource.CreateLinkedTokenSource(cancel);
        timeout.CancelAfter(TimeSpan.FromSeconds(GameDefinitions.Instance.ML_LEARNER_TIMEOUT));
        try
        {
            using var client = new TcpClient { NoDelay = true };
            await client.ConnectAsync(address, port, timeout.Token).ConfigureAwait(false);
            await client.GetStream().WriteAsync(bytes, timeout.Token).ConfigureAwait(false);
            if (!readsReply) return null;
            var reply = new byte[LongestReply];
            var length = await client.GetStream().ReadAtLeastAsync(reply, minimumBytes: 1, cancellationToken: timeout.Token).ConfigureAwait(false);
            return Encoding.UTF8.GetString(reply, 0, length).Replace("\0", "").Trim();
        }
        catch (Exception fault) when (fault is SocketException or IOException or OperationCanceledException or ArgumentException)
        {
            if (!cancel.IsCancellationRequested) Engine.Log.Warning($"No exchange with the learner at {address}:{port}: {fault.Message}");
            return null;
        }
    }
}
