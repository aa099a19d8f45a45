using System.Net;
using System.Net.Sockets;

namespace ZarnGame.Server;

/// <summary>What counts as one address for the limits that people behind the same router share.</summary>
internal static class Origin
{
    private const int BytesOfNetwork = 8;

    /// <returns>
    /// <c>null</c> for this machine, which has no such limits: players may also reach the server through a tunnel that ends here.
    /// </returns>
    public static string? Of(string remoteAddress)
    {
        var address = IPAddress.Parse(remoteAddress);
        if (address.IsIPv4MappedToIPv6) address = address.MapToIPv4();
        if (IPAddress.IsLoopback(address)) return null;
        // Every customer of an IPv6 provider has at least one whole network, and can use any address in it.
        return address.AddressFamily == AddressFamily.InterNetworkV6
            ? Convert.ToHexString(address.GetAddressBytes(), 0, BytesOfNetwork)
            : address.ToString();
    }
}
