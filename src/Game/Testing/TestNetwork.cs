/*
 * Wraps both ends of each socket connection, to count messages and to keep game code off the
 * sockets' threads. On the server's side the host's callbacks only queue actions in arrivals;
 * Collect runs them, and a ServerEnd passes the parts on to the server. On the client's side
 * Collect services the real links, and a ClientEnd queues what they bring until the client calls
 * Service. Route has to run before a player's client makes its link. IsInFlight compares the
 * counts of both sides.
 */
using System.Collections.Concurrent;
using System.Net;
using Relay;

namespace ZarnGame.Game;

/// <summary>
/// Real loopback sockets between the players and the server of a <see cref="TestGame"/>. It counts what is on its way, so that virtual time
/// can stand still meanwhile.
/// </summary>
internal sealed class TestNetwork : ILinkAcceptor, IDisposable
{
    private readonly TestServer server;
    private readonly LinkProtocol protocol;
    private readonly LinkHost host;
    private readonly BadLink? badLink;
    private readonly List<ClientEnd> clientEnds = [];
    private readonly Dictionary<IServerLink, ServerEnd> serverEnds = [];
    /// <summary>
    /// Keeps the order in which the host reports. A link's opening has to be handled before its
    /// parts, and those before its closing, because the handlers look the link up in serverEnds.
    /// </summary>
    private readonly ConcurrentQueue<Action> arrivals = new();

    /// <param name="faults">For UDP only.</param>
    public TestNetwork(TestServer server, LinkProtocol protocol, LinkFaults? faults = null)
    {
        this.server = server;
        this.protocol = protocol;
        var address = new IPEndPoint(IPAddress.Loopback, 0);
        var certificate = ServerCertificate.LoadOrCreate(server.DataFolder);
        host = protocol == LinkProtocol.Tcp ? new TcpHost(address, certificate, this) : new UdpHost(address, certificate, this);
        if (faults is not null) badLink = new BadLink(host.Port, faults);
    }

    /// <summary>True until both sides know of the same open links, and have received what the other has sent on them.</summary>
    public bool IsInFlight
    {
        get
        {
            var open = clientEnds.FindAll(static end => end.IsConnected);
            // With one link open, a client that has sent 3 parts of which the server's end has
            // received 2 keeps this true. A part for the client counts as received once it is
            // collected, even if the client hasn't handled it yet. A link that only one side has
            // dropped shows in the unequal numbers of open links.
            return !arrivals.IsEmpty
                || clientEnds.Exists(static end => end.IsConnecting)
                || open.Count != serverEnds.Count
                || open.Sum(static end => end.Sent) != serverEnds.Values.Sum(static end => end.Received)
                || open.Sum(static end => end.Received) != serverEnds.Values.Sum(static end => end.Sent);
        }
    }

    /// <summary>Sends the current world's client through this network.</summary>
    public void Route(TestPlayer player)
    {
        // The wrapper below takes the links that the route holds after this call, so the order
        // matters.
        RemoteServer.Use($"127.0.0.1:{badLink?.Port ?? host.Port}", protocol == LinkProtocol.Tcp ? EProtocolType.TCP : EProtocolType.UDP, player.Device);
        ServerRoute.Current.Links = new CountingLinks(this, player, ServerRoute.Current.Links!);
    }

    public void Cut(TestPlayer player)
    {
        foreach (var end in clientEnds.Where(end => end.Player == player && end.IsConnected)) end.Break();
    }

    /// <summary>Takes over what the sockets' threads have received. Everything else here happens on the test's thread.</summary>
    public void Collect()
    {
        while (arrivals.TryDequeue(out var arrival)) arrival();
        // Servicing only fills each end's own queue, so no client code runs that could add to
        // clientEnds during this loop.
        foreach (var end in clientEnds) end.Collect();
    }

    public void Dispose()
    {
        host.Dispose();
        badLink?.Dispose();
    }

    void ILinkAcceptor.OnOpened(IServerLink link) => arrivals.Enqueue(() =>
    {
        // The end is stored even if there is no acceptor and the link is refused, since OnClosed
        // looks it up later. It keeps the acceptor of this moment for as long as the link lasts.
        var end = serverEnds[link] = new ServerEnd(link, server.Endpoint.Acceptor);
        if (end.Server == null) link.Close(LinkStatus.DisconnectByServer);
        end.Server?.OnOpened(end);
    });

    void ILinkAcceptor.OnPart(IServerLink link, MessagePart part) => arrivals.Enqueue(() => serverEnds[link].Receive(part));

    void ILinkAcceptor.OnClosed(IServerLink link) => arrivals.Enqueue(() =>
    {
        serverEnds.Remove(link, out var end);
        end!.Server?.OnClosed(end);
    });

    /// <summary>The client services these links from its frame, as it does inside the process, so that the run is repeatable.</summary>
    private sealed class CountingLinks(TestNetwork network, TestPlayer player, ILinkFactory real) : ILinkFactory
    {
        public bool IsInProcess => true;

        public IClientLink Create(ILinkListener listener, LinkProtocol protocol)
        {
            network.clientEnds.Add(new ClientEnd(player, listener, real, protocol));
            return network.clientEnds[^1];
        }
    }

    private sealed class ServerEnd(IServerLink real, ILinkAcceptor? server) : IServerLink
    {
        public ILinkAcceptor? Server => server;

        /// <summary>Closing counts as one, which the client never receives: the link is in flight until it has ended.</summary>
        public int Sent { get; private set; }

        public int Received { get; private set; }

        public string RemoteAddress => real.RemoteAddress;

        public void Receive(MessagePart part)
        {
            Received++;
            server?.OnPart(this, part);
        }

        public void Send(PartKind kind, MessagePart part)
        {
            Sent++;
            real.Send(kind, part);
        }

        public void Close(LinkStatus status)
        {
            Sent++;
            real.Close(status);
        }
    }

    private sealed class ClientEnd : IClientLink, ILinkListener
    {
        private readonly ILinkListener client;
        private readonly IClientLink real;
        private readonly Queue<Action> collected = new();

        /// <summary>
        /// The real link gets this end as its listener, so statuses and parts pass through here
        /// before the client hears of them.
        /// </summary>
        public ClientEnd(TestPlayer player, ILinkListener client, ILinkFactory links, LinkProtocol protocol) =>
            (Player, this.client, real) = (player, client, links.Create(this, protocol));

        public TestPlayer Player { get; }

        public bool IsConnecting { get; private set; }

        public bool IsConnected { get; private set; }

        public int Sent { get; private set; }

        public int Received { get; private set; }

        public string? Problem => real.Problem;

        public bool Connect(string address, string application) => IsConnecting = real.Connect(address, application);

        public bool Send(MessagePart part)
        {
            Sent++;
            return real.Send(part);
        }

        public void Collect() => real.Service();

        public void Service()
        {
            while (collected.TryDequeue(out var delivery)) delivery();
        }

        public void WaitForInput(TimeSpan timeout) => throw new NotSupportedException();

        /// <summary>
        /// Ends the link as a lost connection. The status is queued behind the parts already
        /// collected, so the client handles those first and then learns of the loss.
        /// </summary>
        public void Break()
        {
            real.Dispose();
            OnStatusChanged(LinkStatus.Disconnected);
        }

        /// <summary>
        /// Drops what was collected but not delivered, so the client hears nothing of it. If the
        /// link was open, the network stays in flight until the server's side has closed too.
        /// </summary>
        public void Dispose()
        {
            real.Dispose();
            collected.Clear();
            IsConnecting = IsConnected = false;
        }

        public void OnStatusChanged(LinkStatus status)
        {
            // Connected is only halfway: the link counts as open once its encryption is
            // established, and any other status clears both flags. The flags change at once, while
            // the client is told at its next Service.
            IsConnecting = status == LinkStatus.Connected;
            IsConnected = status == LinkStatus.EncryptionEstablished;
            collected.Enqueue(() => client.OnStatusChanged(status));
        }

        public void OnResponsePart(MessagePart part) => Receive(() => client.OnResponsePart(part));

        public void OnEventPart(MessagePart part) => Receive(() => client.OnEventPart(part));

        private void Receive(Action delivery)
        {
            Received++;
            collected.Enqueue(delivery);
        }
    }
}
