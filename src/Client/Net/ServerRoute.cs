using Engine;
using Relay;

namespace ZarnGame.Client;

/// <summary>How this world's client reaches its server. The program or a test sets it before the first login.</summary>
public sealed class ServerRoute
{
    private static readonly WorldLocal<ServerRoute> OfWorld = new(static () => new ServerRoute());

    public static ServerRoute Current => OfWorld.Value;

    /// <summary>While <c>null</c>, every attempt to connect fails.</summary>
    public ILinkFactory? Links { get; set; }

    /// <summary>Where meta files, tables, maps and bundles come from.</summary>
    public StorageClient Storage { get; set; } = StorageClient.None;

    /// <summary>"host:port" of the master server; <c>null</c> for the address in <see cref="GameDefinitions"/>.</summary>
    public string? Address { get; set; }

    /// <summary><c>null</c> for <see cref="GameDefinitions.CONNECTION_TYPE"/>.</summary>
    public EProtocolType? Protocol { get; set; }
}
