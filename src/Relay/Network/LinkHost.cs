/*
 * Turns accepted transports into server links. A derived class does the listening and hands each
 * stream to Serve, which runs the TLS handshake, announces the link to the server, passes on its
 * requests until the stream ends, and then reports the closing. Handshakes in progress are counted
 * by address to limit them.
 */
using System.Net;
using System.Net.Security;
using System.Security.Cryptography.X509Certificates;

namespace Relay;

/// <summary>Listens on one port. A connection reaches the server only once its TLS handshake has succeeded.</summary>
public abstract class LinkHost(X509Certificate2 certificate, ILinkAcceptor server, LinkSettings? settings) : IDisposable
{
    private readonly LinkSettings settings = settings ?? new();
    /// <summary>
    /// Built once and shared by the handshakes; offline means that missing intermediate
    /// certificates aren't downloaded.
    /// </summary>
    private readonly SslStreamCertificateContext identity = SslStreamCertificateContext.Create(certificate, additionalCertificates: null, offline: true);
    private readonly Dictionary<IPAddress, int> handshakes = [];

    /// <summary>The port in use, which the system chooses if 0 was asked for.</summary>
    public abstract int Port { get; }

    /// <summary>Stops listening. The server closes its open links first, so that their clients learn why.</summary>
    public abstract void Dispose();

    /// <summary>Runs one connection to its end on the thread pool.</summary>
    private protected void Serve(Stream transport, IPAddress from) => _ = Task.Run(async () =>
    {
        await using var secure = new SslStream(transport);
        if (!await TryHandshakeAsync(secure, from)) return;
        var link = new Link(new PartStream(secure, settings), (from.IsIPv4MappedToIPv6 ? from.MapToIPv4() : from).ToString());
        server.OnOpened(link);
        try
        {
            await link.Parts.RunAsync((kind, part) =>
            {
                if (kind == PartKind.Request) server.OnPart(link, part);
                // False makes RunAsync end the link, so a client that sends a response or an event
                // is dropped. Heartbeats and close frames don't get this far.
                return kind == PartKind.Request;
            });
        }
        finally
        {
            server.OnClosed(link);
        }
    });

    private async Task<bool> TryHandshakeAsync(SslStream secure, IPAddress from)
    {
        try
        {
            // The count includes this handshake: with a limit of 256, the 257th at once is
            // refused. The finally block takes back a refused one as well.
            if (CountHandshake(from, +1) > settings.MaxHandshakesPerAddress) return false;
            using var timeout = new CancellationTokenSource(settings.ConnectTimeout);
            var options = new SslServerAuthenticationOptions { ServerCertificateContext = identity, AllowTlsResume = false };
            await secure.AuthenticateAsServerAsync(options, timeout.Token);
            return true;
        }
        catch (Exception fault) when (PartStream.IsLinkFault(fault))
        {
            return false;
        }
        finally
        {
            CountHandshake(from, -1);
        }
    }

    private int CountHandshake(IPAddress from, int change)
    {
        lock (handshakes)
        {
            var count = handshakes[from] = handshakes.GetValueOrDefault(from) + change;
            // Dropping zero counts keeps the dictionary to addresses with a handshake under way.
            if (count == 0) handshakes.Remove(from);
            return count;
        }
    }

    private sealed class Link(PartStream parts, string remoteAddress) : IServerLink
    {
        public PartStream Parts => parts;

        public string RemoteAddress => remoteAddress;

        public void Send(PartKind kind, MessagePart part) => parts.Send(kind, part);

        public void Close(LinkStatus status) => parts.Close(status);
    }
}
