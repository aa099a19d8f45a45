using System.Buffers.Binary;
using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace ZarnGame;

/// <summary>A learning server on the loopback address. It knows the wire format and nothing of the game's code.</summary>
internal sealed class TestLearner : IDisposable
{
    private readonly TcpListener listener = new(IPAddress.Loopback, 0);
    private readonly Func<int[], string?> answer;

    /// <param name="answer">The reply to a state; <c>null</c> closes the connection without one.</param>
    public TestLearner(Func<int[], string?> answer)
    {
        this.answer = answer;
        listener.Start();
        // Disposing the listener ends the loop with an exception.
        Task.Run(Serve).ContinueWith(served => served.Exception, TaskScheduler.Default);
    }

    public int Port => ((IPEndPoint)listener.LocalEndpoint).Port;

    public ConcurrentQueue<(string Word, int[] State)> Messages { get; } = [];

    public void Dispose() => listener.Dispose();

    private async Task Serve()
    {
        while (true)
        {
            using var client = await listener.AcceptTcpClientAsync();
            var (stream, prefix) = (client.GetStream(), new byte[4]);
            await stream.ReadExactlyAsync(prefix);
            var payload = new byte[BinaryPrimitives.ReadInt32BigEndian(prefix)];
            await stream.ReadExactlyAsync(payload);
            var parts = Encoding.UTF8.GetString(payload).Split(" 0@");
            int[] state = [.. parts[1].Split(',').Select(int.Parse)];
            Messages.Enqueue((parts[0], state));
            if (parts[0] == "state" && answer(state) is { } reply) await stream.WriteAsync(Encoding.UTF8.GetBytes(reply));
        }
    }
}
