namespace Relay;

/// <summary>A client's links over TCP or reliable UDP, both with TLS.</summary>
public sealed class NetworkLinks(KnownServers knownServers, LinkSettings? settings = null) : ILinkFactory
{
    /// <summary>Raised on any thread with a message for the player when a server's certificate is refused.</summary>
    public event Action<string>? CertificateRefused;

    public bool IsInProcess => false;

    public IClientLink Create(ILinkListener listener, LinkProtocol protocol) =>
        new NetworkClientLink(listener, protocol == LinkProtocol.Tcp ? TcpDialer.ConnectAsync : UdpDialer.ConnectAsync, Check, settings ?? new());

    /// <summary>For HTTPS beside the links: it accepts only the certificate that is remembered for the links' address.</summary>
    public HttpMessageHandler CreateHttpHandler(string address) => new SocketsHttpHandler
    {
        AllowAutoRedirect = false,
        MaxConnectionsPerServer = 8,
        // A reconnect asks for downloads, and mustn't wait for an answer over a connection that broke with the link.
        PooledConnectionIdleTimeout = TimeSpan.FromSeconds(5),
        SslOptions =
        {
            RemoteCertificateValidationCallback = (_, certificate, _, _) =>
                certificate is not null && (Check(address, certificate) is { } refusal ? throw new CertificateRefusedException(refusal) : true),
        },
    };

    private string? Check(string address, System.Security.Cryptography.X509Certificates.X509Certificate certificate)
    {
        var refusal = knownServers.Check(address, certificate);
        if (refusal != null) CertificateRefused?.Invoke(refusal);
        return refusal;
    }
}
