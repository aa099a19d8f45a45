using Engine;

namespace ZarnGame.Client;

/// <summary>
/// Holds a world's connections. The master carries the login and every feature. The servant carries the battle room, and is the
/// master itself unless the room names a server of its own.
/// </summary>
public abstract class MPClientWrapperBase : FrameSystem
{
    public static MPClientWrapperBase Instance => World.Current.System<MPClientWrapperOrigin>();

    /// <summary><c>null</c> before the first login attempt.</summary>
    public MorviaRelayClient? GetMasterClient { get; protected set; }

    public MorviaRelayClient? GetServantClient { get; protected set; }

    public bool isServantEqualToMaster => GetServantClient != null && GetServantClient == GetMasterClient;

    /// <summary>True while a connection is being made or a response is due.</summary>
    public bool IsWaiting => GetMasterClient?.IsWaiting == true || GetServantClient?.IsWaiting == true;

    protected override bool IsBusy => IsWaiting || GetMasterClient != null && ConnectionController.Instance.HasQueuedMessages;

    public MorviaRelayClient? GetClient(EServerType server) => server switch
    {
        EServerType.Master => GetMasterClient,
        EServerType.Servant => GetServantClient,
        _ => null,
    };

    /// <summary>Replaces the master by a new client, which the caller connects with <see cref="MorviaRelayClient.Initialize"/>.</summary>
    public abstract MorviaRelayClient InitMasterClient(MorviaDeviceType deviceType);

    /// <summary>Connects to a room server and logs in there with the master's login.</summary>
    public abstract void InitServantClient(RelayClientConnectData connectData);

    public virtual void MakeServantEqualToMaster() => ReplaceServant(GetMasterClient);

    /// <summary>Leaves no servant. The master's connection is untouched.</summary>
    public void DisconnectServant() => ReplaceServant(null);

    /// <summary>Points the servant at the server of a battle room.</summary>
    public void UseRoomServer(ZezBattleRoomSetting room)
    {
        if (!room.usingServant)
        {
            MakeServantEqualToMaster();
            return;
        }
        var target = RelayConnectDataGetter.GetDefaultServantData(GetMasterClient?.DeviceType ?? MorviaDeviceType.None);
        target.ServerAddress = $"{room.servantIp}:{room.servantPort}";
        InitServantClient(target);
    }

    /// <summary>Ends both connections.</summary>
    public void DisconnectAll()
    {
        MakeServantEqualToMaster();
        GetMasterClient?.Disconnect();
    }

    internal bool IsCurrent(MorviaRelayClient client) => client == GetMasterClient || client == GetServantClient;

    protected void ReplaceServant(MorviaRelayClient? servant)
    {
        var previous = GetServantClient;
        GetServantClient = servant;
        if (previous != null && !IsCurrent(previous)) previous.Disconnect();
    }

    protected override void Reset() => DisconnectAll();
}
