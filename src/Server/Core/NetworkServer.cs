using System.Net;
using System.Security.Cryptography.X509Certificates;

namespace ZarnGame.Server;

/// <summary>A server on its own thread that listens on TCP and UDP, and offers the downloads.</summary>
public sealed class NetworkServer : IDisposable
{
    private readonly HttpsStorage downloads;
    private readonly TcpHost tcp;
    private readonly UdpHost udp;
    private readonly ServerThread thread;

    /// <param name="tcpPort">0 lets the system choose. The same holds for the other ports.</param>
    /// <exception cref="IOException">The data folder, the certificate or a port can't be used.</exception>
    public NetworkServer(ServerOptions options, IPAddress address, int tcpPort, int udpPort, int storagePort = 0, LinkSettings? links = null)
    {
        var server = new GameServer(options);
        try
        {
            Certificate = ServerCertificate.LoadOrCreate(options.DataFolder);
            Storage = new StorageFolder(options.DataFolder).Publish();
            // Before the links: a client that reconnects asks at once whether its tables are still right.
            downloads = new HttpsStorage(Storage, address, storagePort, Certificate);
            tcp = new TcpHost(new IPEndPoint(address, tcpPort), Certificate, server.Acceptor, links);
            udp = new UdpHost(new IPEndPoint(address, udpPort), Certificate, server.Acceptor, links);
        }
        catch
        {
            downloads?.Dispose();
            tcp?.Dispose();
            server.Dispose();
            throw;
        }
        thread = new ServerThread(server);
    }

    /// <summary>For the links and the downloads.</summary>
    public X509Certificate2 Certificate { get; }

    /// <summary>What clients can download.</summary>
    public StorageFolder Storage { get; }

    public int StoragePort => downloads.Port;

    /// <inheritdoc cref="ServerThread.Stopped"/>
    public Task Stopped => thread.Stopped;

    public int PortOf(LinkProtocol protocol) => protocol == LinkProtocol.Tcp ? tcp.Port : udp.Port;

    public void Dispose()
    {
        downloads.Dispose();
        thread.Dispose();
        tcp.Dispose();
        udp.Dispose();
    }
}
