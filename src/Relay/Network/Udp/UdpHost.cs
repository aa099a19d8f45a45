/*
 * Listens for UDP peers and passes each one to the base class as a stream. A connection request
 * must carry the protocol name as its key, and is rejected once the limit of connected peers is
 * reached. All peers share one manager, so Dispose ends them together.
 */
using System.Net;
using System.Net.Sockets;
using System.Security.Cryptography.X509Certificates;
using LiteNetLib;

namespace Relay;

public sealed class UdpHost : LinkHost
{
    private const int MaxPeers = 4000;

    private readonly NetManager manager;

    /// <exception cref="IOException">The address can't be used.</exception>
    public UdpHost(IPEndPoint address, X509Certificate2 certificate, ILinkAcceptor server, LinkSettings? settings = null) : base(certificate, server, settings)
    {
        var events = new EventBasedNetListener();
        manager = UdpStream.CreateManager(events);
        manager.IPv6Enabled = address.AddressFamily == AddressFamily.InterNetworkV6;
        events.ConnectionRequestEvent += request =>
        {
            if (manager.ConnectedPeersCount < MaxPeers) request.AcceptIfKey(UdpStream.ProtocolName);
            else request.RejectForce();
        };
        // The stream must be in the Tag, because the manager's receive handler looks there for the
        // target of each packet.
        events.PeerConnectedEvent += peer => Serve((Stream)(peer.Tag = new UdpStream(peer)), peer.Address);
        if (!manager.Start(manager.IPv6Enabled ? IPAddress.Loopback : address.Address, address.Address, address.Port))
            throw new IOException($"Can't listen on UDP {address}: the port is in use, or the address isn't this machine's.");
        Port = manager.LocalPort;
    }

    public override int Port { get; }

    public override void Dispose() => manager.Stop();
}
