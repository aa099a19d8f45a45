using Engine;
using Relay;

namespace ZarnGame.Game;

/// <summary>Points the current world's client at a server on the network.</summary>
public static class RemoteServer
{
    /// <param name="address">"host" or "host:port".</param>
    /// <param name="storagePort"><c>null</c> for the game's default.</param>
    /// <exception cref="FormatException">The address is malformed.</exception>
    public static void Use(string address, EProtocolType protocol, Device device, int? storagePort = null)
    {
        if (!Uri.TryCreate("relay://" + address, UriKind.Absolute, out var uri) || uri.Host == "" || uri.PathAndQuery != "/")
            throw new FormatException($"'{address}' is not a server's address; write host or host:port");
        var links = new NetworkLinks(new KnownServers(device.DataFolder));
        links.CertificateRefused += Log.Error;
        var route = ServerRoute.Current;
        route.Links = links;
        route.Protocol = protocol;
        route.Address = uri.Port > 0 ? uri.Authority : $"{uri.Host}:{RelayConnectDataGetter.GetPort(EServerType.Origin, protocol)}";
        route.Storage = new StorageClient(
            new UriBuilder(Uri.UriSchemeHttps, uri.Host, storagePort ?? GameDefinitions.Instance.STORAGE_PORT).Uri,
            links.CreateHttpHandler(route.Address));
    }
}
