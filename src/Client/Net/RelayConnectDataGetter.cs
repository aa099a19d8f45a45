/*
 * Builds the connect data for a new client from a host, a port and an application name. The
 * default master data takes its server type from the settings, while the current route may replace
 * the protocol and the whole address. Values are looked up at each call, so connect data handed
 * out earlier keeps its old ones.
 */
namespace ZarnGame.Client;

/// <summary>Addresses and application names of the servers, from <see cref="ServerRoute"/> and <see cref="GameDefinitions"/>.</summary>
public static class RelayConnectDataGetter
{
    public static string GetIP => Settings.IP_ADDRESS;

    public static EProtocolType Protocol => ServerRoute.Current.Protocol ?? Settings.CONNECTION_TYPE;

    private static GameDefinitions Settings => GameDefinitions.Instance;

    /// <summary>
    /// Only these six pairs have a port. Any other pair throws, so GetAddress fails too rather than
    /// returning an address without one.
    /// </summary>
    public static int GetPort(EServerType server, EProtocolType protocol) => (server, protocol) switch
    {
        (EServerType.Origin, EProtocolType.UDP) => Settings.UDP_ORIGIN_PORT,
        (EServerType.Origin, EProtocolType.TCP) => Settings.TCP_ORIGIN_PORT,
        (EServerType.Master, EProtocolType.UDP) => Settings.UDP_MASTER_PORT,
        (EServerType.Master, EProtocolType.TCP) => Settings.TCP_MASTER_PORT,
        (EServerType.Servant, EProtocolType.UDP) => Settings.UDP_SERVANT_PORT,
        (EServerType.Servant, EProtocolType.TCP) => Settings.TCP_SERVANT_PORT,
        _ => throw new KeyNotFoundException($"There is no {protocol} port for the server type {server}"),
    };

    public static string GetAddress(EServerType server, EProtocolType protocol) => $"{GetIP}:{GetPort(server, protocol)}";

    /// <summary>
    /// A route's address is returned as it stands, and no port is looked up then.
    /// </summary>
    public static string GetDefaultAddress() => ServerRoute.Current.Address ?? GetAddress(Settings.SERVER_TYPE, Protocol);

    public static string GetApplicationName(EServerType server) => server switch
    {
        EServerType.Master => "Morvia.RelayServer.Master",
        EServerType.Servant => "Morvia.RelayServer.Servant",
        _ => "Morvia.RelayServer",
    };

    public static string GetDefaultApplicationName() => GetApplicationName(Settings.SERVER_TYPE);

    public static RelayClientConnectData GetDefaultMasterData(MorviaDeviceType deviceType) => new()
    {
        clientType = Settings.SERVER_TYPE,
        deviceType = deviceType,
        ServerAddress = GetDefaultAddress(),
        ServerApplication = GetDefaultApplicationName(),
    };

    /// <summary>
    /// Unlike the master data, this ignores a route's address and uses the configured host and
    /// servant port; the route's protocol still decides which port.
    /// </summary>
    public static RelayClientConnectData GetDefaultServantData(MorviaDeviceType deviceType) => new()
    {
        clientType = EServerType.Servant,
        deviceType = deviceType,
        ServerAddress = GetAddress(EServerType.Servant, Protocol),
        ServerApplication = GetApplicationName(EServerType.Servant),
    };
}
