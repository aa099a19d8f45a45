namespace Relay;

/// <summary>A client's links over TCP or reliable UDP, both with TLS.</summary>
public sealed class NetworkLinks(KnownServers knownServers, LinkSettings? settings = null) : ILinkFactory
{
    /// <summary>Raised on any thread with a message for the player when a server's certificate is refused.</summary>
    public event Action<string>? CertificateRefused;

    public bool IsInProcess => false;

    public IClientLink Create(ILinkListener listener, LinkProtocol protocol) =>
        new NetworkClientLink(listener, protocol == LinkProtocol.Tcp ? TcpDialer.ConnectAsync : UdpDialer.ConnectAsync, Check, settings ?? new());

    private string? Check(string address, System.Security.Cryptography.X509Certificates.X509Certificate certificate)
    {
        string? refusal = knownServers.Check(address, certificate);
        if (refusal != null)
            CertificateRefused?.Invoke(refusal);
        return refusal;
    }
}
