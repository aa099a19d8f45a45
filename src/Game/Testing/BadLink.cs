using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;

namespace ZarnGame.Game;

/// <summary>A poor UDP connection on the loopback address: it passes packets on late, and loses some of them. Both directions suffer alike.</summary>
internal sealed class BadLink : IDisposable
{
    private readonly UdpClient entrance = new(new IPEndPoint(IPAddress.Loopback, 0));
    private readonly ConcurrentDictionary<IPEndPoint, UdpClient> exits = [];
    private readonly CancellationTokenSource ending = new();
    private readonly SeededRandom random = new(1);
    private readonly IPEndPoint host;
    private readonly LinkFaults faults;

    public BadLink(int hostPort, LinkFaults faults)
    {
        host = new IPEndPoint(IPAddress.Loopback, hostPort);
        this.faults = faults;
        _ = PassOn(entrance, packet => (ExitOf(packet.RemoteEndPoint), host));
    }

    /// <summary>The port that clients use in place of the host's.</summary>
    public int Port => ((IPEndPoint)entrance.Client.LocalEndPoint!).Port;

    public void Dispose()
    {
        ending.Cancel();
        entrance.Dispose();
        foreach (var exit in exits.Values) exit.Dispose();
    }

    /// <summary>The host knows each client by a port of its own.</summary>
    private UdpClient ExitOf(IPEndPoint client)
    {
        if (exits.TryGetValue(client, out var known)) return known;
        var exit = exits[client] = new UdpClient(new IPEndPoint(IPAddress.Loopback, 0));
        _ = PassOn(exit, _ => (entrance, client));
        return exit;
    }

    private async Task PassOn(UdpClient from, Func<UdpReceiveResult, (UdpClient Through, IPEndPoint To)> route)
    {
        while (!ending.IsCancellationRequested)
        {
            try
            {
                var packet = await from.ReceiveAsync(ending.Token);
                if (!IsLost()) _ = SendLate(packet.Buffer, route(packet));
            }
            catch (Exception fault) when (fault is SocketException or ObjectDisposedException or OperationCanceledException)
            {
                // The other end is gone, or the test is over.
            }
        }
    }

    private async Task SendLate(byte[] packet, (UdpClient Through, IPEndPoint To) route)
    {
        try
        {
            await Task.Delay(faults.Delay, ending.Token);
            await route.Through.SendAsync(packet, route.To, ending.Token);
        }
        catch (Exception fault) when (fault is SocketException or ObjectDisposedException or OperationCanceledException)
        {
            // As above.
        }
    }

    private bool IsLost()
    {
        lock (random) return random.NextDouble() < faults.ShareLost;
    }
}
