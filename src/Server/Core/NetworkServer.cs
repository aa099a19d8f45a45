using System.Net;
using System.Security.Cryptography.X509Certificates;

namespace ZarnGame.Server;

/// <summary>A server on its own thread that listens on TCP and UDP.</summary>
public sealed class NetworkServer : IDisposable
{
    private readonly TcpHost tcp;
    private readonly UdpHost udp;
    private readonly ServerThread thread;

    /// <param name="tcpPort">0 lets the system choose, as does a <paramref name="udpPort"/> of 0.</param>
    /// <exception cref="IOException">The data folder, the certificate or a port can't be used.</exception>
    public NetworkServer(ServerOptions options, IPAddress address, int tcpPort, int udpPort, LinkSettings? links = null)
    {
        var server = new GameServer(options);
        try
        {
            Certificate = ServerCertificate.LoadOrCreate(options.DataFolder);
            tcp = new TcpHost(new IPEndPoint(address, tcpPort), Certificate, server.Acceptor, links);
            udp = new UdpHost(new IPEndPoint(address, udpPort), Certificate, server.Acceptor, links);
        }
        catch
        {
            tcp?.Dispose();
            server.Dispose();
            throw;
        }
        thread = new ServerThread(server);
    }

    /// <summary>Also the certificate for HTTPS beside the links.</summary>
    public X509Certificate2 Certificate { get; }

    /// <inheritdoc cref="ServerThread.Stopped"/>
    public Task Stopped => thread.Stopped;

    public int PortOf(LinkProtocol protocol) => protocol == LinkProtocol.Tcp ? tcp.Port : udp.Port;

    public void Dispose()
    {
        thread.Dispose();
        tcp.Dispose();
        udp.Dispose();
    }
}
