/*
 * Runs a real TcpHost or UdpHost within the test process and sends each part it receives back as a
 * response. A test connects a Client, waits with Until or UntilStatus, which also service its
 * link, and then reads what either side has gathered. The host's callbacks write to concurrent
 * queues and a counter, since they may come from other threads. Certificate and known servers lie
 * in a temporary folder that Dispose deletes after links and host are closed.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using System.Net;
using System.Net.Security;
using System.Net.Sockets;

namespace Relay;

/// <summary>A host on a free loopback port that answers every part with itself.</summary>
internal sealed class Loopback : ILinkAcceptor, IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("relay-");
    private readonly LinkProtocol protocol;
    private readonly LinkSettings? settings;
    private readonly List<IDisposable> opened = [];
    private int closedLinks;

    public Loopback(LinkProtocol protocol, LinkSettings? settings = null)
    {
        this.protocol = protocol;
        this.settings = settings;
        // Port 0 lets the system choose a free one, which Host.Port then tells. Listen reads
        // protocol and settings, so both have to be set before.
        Host = Listen(port: 0);
    }

    public LinkHost Host { get; private set; }

    public string Folder => folder.FullName;

    public string Address => $"127.0.0.1:{Host.Port}";

    public ConcurrentQueue<IServerLink> Links { get; } = [];

    public ConcurrentQueue<MessagePart> Received { get; } = [];

    public int ClosedLinks => Volatile.Read(ref closedLinks);

    /// <summary>Sockets run on real time, so these tests have to wait; the limit only matters when one fails.</summary>
    public static void WaitUntil(Func<bool> condition)
    {
        var waited = Stopwatch.StartNew();
        while (!condition())
        {
            Assert.True(waited.Elapsed.TotalSeconds < 60, "Waited for a minute");
            Thread.Sleep(2);
        }
    }

    public Client Connect(string? address = null, LinkSettings? own = null)
    {
        // The settings given here hold for this client alone; the host has those of the
        // constructor.
        var client = new Client(new NetworkLinks(new KnownServers(Folder), own), protocol);
        opened.Add(client.Link);
        Assert.True(client.Link.Connect(address ?? Address, ""));
        return client;
    }

    /// <summary>A TCP connection that has done the handshake and nothing else.</summary>
    public SslStream ConnectRaw()
    {
        // The callback accepts whichever certificate the host shows, so the handshake does not
        // depend on KnownServers. Disposing this stream closes the connection below it too.
        var stream = new SslStream(new TcpClient("127.0.0.1", Host.Port).GetStream(), leaveInnerStreamOpen: false, static (_, _, _, _) => true);
        opened.Add(stream);
        stream.AuthenticateAsClient("localhost");
        return stream;
    }

    public void RestartHost()
    {
        Host.Dispose();
        // Listens on the same port and with the same folder for the certificate, so Address stays
        // valid for clients that connect again.
        Host = Listen(Host.Port);
    }

    public void OnOpened(IServerLink link) => Links.Enqueue(link);

    public void OnPart(IServerLink link, MessagePart part)
    {
        Received.Enqueue(part);
        link.Send(PartKind.Response, part);
    }

    public void OnClosed(IServerLink link) => Interlocked.Increment(ref closedLinks);

    public void Dispose()
    {
        opened.ForEach(static link => link.Dispose());
        Host.Dispose();
        folder.Delete(recursive: true);
    }

    private LinkHost Listen(int port)
    {
        var (address, certificate) = (new IPEndPoint(IPAddress.Loopback, port), ServerCertificate.LoadOrCreate(Folder));
        return protocol == LinkProtocol.Tcp ? new TcpHost(address, certificate, this, settings) : new UdpHost(address, certificate, this, settings);
    }

    public sealed class Client : ILinkListener
    {
        /// <summary>
        /// The lists exist before this body runs, so the link may report to its listener as soon as
        /// it is created.
        /// </summary>
        public Client(ILinkFactory links, LinkProtocol protocol) => Link = links.Create(this, protocol);

        public IClientLink Link { get; }

        public List<LinkStatus> Statuses { get; } = [];

        public List<MessagePart> Responses { get; } = [];

        public List<MessagePart> Events { get; } = [];

        public Client Until(Func<Client, bool> condition)
        {
            // Services the link before each check, so the condition sees what has just come in.
            WaitUntil(() =>
            {
                Link.Service();
                return condition(this);
            });
            return this;
        }

        /// <summary>Waits for the status, and fails if the link ends with another.</summary>
        public Client UntilStatus(LinkStatus status)
        {
            // Stops as well once the latest status is neither Connected nor EncryptionEstablished.
            // A refused link thus fails at the check below at once and not after a minute.
            Until(_ => Statuses.Contains(status) || Statuses is [.., not (LinkStatus.Connected or LinkStatus.EncryptionEstablished)]);
            Assert.Contains(status, Statuses);
            return this;
        }

        public void OnStatusChanged(LinkStatus status) => Statuses.Add(status);

        public void OnResponsePart(MessagePart part) => Responses.Add(part);

        public void OnEventPart(MessagePart part) => Events.Add(part);
    }
}
