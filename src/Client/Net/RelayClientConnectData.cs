/*
 * A client passes the address and application to its link in Initialize; the application defaults
 * to "Morvia.RelayServer".
 */
namespace ZarnGame.Client;

/// <summary>Where one connection goes.</summary>
public sealed class RelayClientConnectData
{
    public EServerType clientType = EServerType.Master;
    public MorviaDeviceType deviceType;

    /// <summary>"host:port".</summary>
    public string ServerAddress = "";
    public string ServerApplication = RelayConnectDataGetter.GetApplicationName(EServerType.Origin);
}
