/*
 * Opens a reliable UDP connection as a stream, with a manager of its own for each call. The
 * library's events complete a task that the method awaits. On success the stream's disposal stops
 * the manager; on failure or cancellation the method stops it itself.
 */
using System.Net;
using System.Net.Sockets;
using LiteNetLib;

namespace Relay;

internal static class UdpDialer
{
    public static async Task<Stream> ConnectAsync(string host, int port, CancellationToken cancel)
    {
        var addresses = await Dns.GetHostAddressesAsync(host, cancel);
        // IPv4 is preferred; without such an address the first one found is used.
        var address = Array.Find(addresses, static found => found.AddressFamily == AddressFamily.InterNetwork) ?? addresses[0];
        // The events fire on the manager's own thread, which must not go on to run the caller's
        // code.
        var connected = new TaskCompletionSource<Stream>(TaskCreationOptions.RunContinuationsAsynchronously);
        var events = new EventBasedNetListener();
        var manager = UdpStream.CreateManager(events);
        manager.IPv6Enabled = address.AddressFamily == AddressFamily.InterNetworkV6;
        events.ConnectionRequestEvent += static request => request.RejectForce();
        events.PeerConnectedEvent += peer => connected.TrySetResult((Stream)(peer.Tag = new UdpStream(peer, () => manager.Stop())));
        // After a successful connection this changes nothing, as the task already has its result.
        events.PeerDisconnectedEvent += (_, why) => connected.TrySetException(new IOException($"No server answered on UDP {host}:{port} ({why.Reason})."));
        try
        {
            var isLocal = IPAddress.IsLoopback(address);
            if (!manager.Start(isLocal ? IPAddress.Loopback : IPAddress.Any, isLocal ? IPAddress.IPv6Loopback : IPAddress.IPv6Any, port: 0))
                throw new IOException("No UDP socket could be opened.");
            manager.Connect(new IPEndPoint(address, port), UdpStream.ProtocolName);
            return await connected.Task.WaitAsync(cancel);
        }
        catch
        {
            manager.Stop();
            throw;
        }
    }
}
