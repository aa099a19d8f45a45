using Relay;

namespace ZarnGame.Client;

/// <summary>
/// One connection to a server: it numbers and sends requests, and decodes responses and events for the
/// <see cref="ConnectionController"/>. A client connects once; a new connection is a new client.
/// </summary>
public partial class MorviaRelayClient : ILinkListener
{
    public RelayClientConnectData connectData;

    private readonly ILinkFactory? links = ServerRoute.Current.Links;
    private readonly ConnectionController controller = ConnectionController.Instance;

    /// <summary>Guards the state, the operation ids and the queued and sent requests. Never held while a callback runs.</summary>
    private readonly Lock gate = new();
    private volatile RelayClientState state;
    private RelayClientUpdateThreadJob? threads;
    private bool isEnded;

    /// <param name="unanswered">The requests that this connection takes over from the one before, and leaves to the next.</param>
    protected MorviaRelayClient(MorviaDeviceType deviceType, UnansweredRequests unanswered)
    {
        connectData = RelayConnectDataGetter.GetDefaultMasterData(deviceType);
        this.unanswered = unanswered;
    }

    public event Action? ConnectionEstablishedEvents;

    public event Action? EncryptionEstablishedEvents;

    /// <summary>Reports a lost connection with a reason code and a text, after all messages that arrived before it.</summary>
    public event Action<MorviaRelayClient, GameOPResultCode, string>? DisconnectHandler;

    public RelayClientState State => state;

    public IClientLink? Peer { get; private set; }

    /// <summary>The last status of the link; <c>null</c> before the first.</summary>
    public LinkStatus? LastStatus { get; private set; }

    public MorviaDeviceType DeviceType => connectData.deviceType;

    /// <summary>False after <see cref="Disconnect"/>, or if a thread has stopped.</summary>
    public bool IsRunning => !isEnded && threads?.IsAlive != false;

    /// <summary>The record of the last login request, replaced by the one that a successful login returns.</summary>
    public LoginData? loginData { get; private set; }

    /// <summary>While true, nothing is received.</summary>
    public bool IsServicePaused { get; set; }

    public static MorviaRelayClient GetRelayClient(MorviaDeviceType deviceType) => new(deviceType, ConnectionController.Instance.UnansweredRequests);

    public void Initialize(Action<MorviaRelayClient, GameOPResultCode, string>? disconnectHandler)
    {
        DisconnectHandler = disconnectHandler;
        if (Peer != null || isEnded) return;

        TakeOverUnanswered();
        state = RelayClientState.TryToConnect;
        Peer = links?.Create(this, RelayConnectDataGetter.Protocol == EProtocolType.TCP ? LinkProtocol.Tcp : LinkProtocol.Udp);
        if (Peer?.Connect(connectData.ServerAddress, connectData.ServerApplication) != true)
        {
            FailToConnect(GameOPResultCode.Disconnect_Disconnect, "Peer Connect Failed");
            return;
        }
        state = RelayClientState.Connecting;
        if (links!.IsInProcess) return;
        threads = new RelayClientUpdateThreadJob(this, Peer);
        threads.Start();
    }

    /// <summary>Ends this client for good: drops what is queued, logs out if the link is still up, and stops the threads.</summary>
    public void Disconnect()
    {
        lock (gate)
        {
            if (isEnded) return;
            isEnded = true;
            state = RelayClientState.NotConnected;
            loginData = null;
            queued.Clear();
        }
        if (Peer is { IsConnected: true }) SendRequest(new LogOutRequest(), passQueue: true);
        threads?.Stop();
        Peer?.Dispose();
        incoming.Clear();
        unregisterAllCallback();
    }

    /// <summary>Reports the connection as lost, unless it is already.</summary>
    public void FailToConnect(GameOPResultCode reason, string text)
    {
        lock (gate)
        {
            if (state == RelayClientState.NotConnected) return;
            state = RelayClientState.NotConnected;
        }
        controller.Trace.lastDisconnectReason = text;
        Enqueue(() => DisconnectHandler?.Invoke(this, reason, text));
    }

    /// <summary>For testing: stops the threads without ending the client, which the controller then takes for a lost connection.</summary>
    public void ForceStopThread() => threads?.Stop();

    public void ClearAutoConnect() => loginData = null;

    public virtual LogInRequest GetReconnectLoginRequest() => new(loginData);

    void ILinkListener.OnStatusChanged(LinkStatus status)
    {
        LastStatus = status;
        controller.Trace.statusQueue.Add(status.ToString());
        switch (status)
        {
            case LinkStatus.Connected:
                ConnectionEstablishedEvents?.Invoke();
                break;
            case LinkStatus.EncryptionEstablished:
                Advance(RelayClientState.Connected);
                EncryptionEstablishedEvents?.Invoke();
                break;
            case LinkStatus.CannotConnect:
                throw new ServerConnectionException("MPC: Cannot connect to server.");
            case LinkStatus.EncryptionFailed:
                throw new ServerConnectionException("MPC: Encryption failed to establish.");
            default:
                FailToConnect(ReasonOf(status), $"Status Change from{state} to {status}");
                break;
        }
    }

    /// <summary>Does the work of both threads for a link that has none. Called once per frame.</summary>
    internal void Pump()
    {
        if (threads != null) return;
        Service();
        DecodeAndFlushAllIncoming();
    }

    internal void Service()
    {
        if (state == RelayClientState.NotConnected || IsServicePaused) return;
        try
        {
            Peer?.Service();
        }
        catch (Exception failure)
        {
            FailToConnect(GameOPResultCode.Disconnect_ServiceException, failure.Message);
        }
    }

    private static GameOPResultCode ReasonOf(LinkStatus status) => status switch
    {
        LinkStatus.Disconnected => GameOPResultCode.Disconnect_Disconnect,
        LinkStatus.ExceptionOnReceive => GameOPResultCode.Disconnect_ExceptionOnReceive,
        LinkStatus.TimeoutDisconnect => GameOPResultCode.Disconncet_TimeoutDisconnect,
        LinkStatus.DisconnectByServer => GameOPResultCode.Disconnect_DisconnectByServer,
        LinkStatus.DisconnectByServerLogic => GameOPResultCode.Disconnect_ForceLogout,
        _ => GameOPResultCode.Disconnect_ChangeToUnknowState,
    };

    /// <summary>Moves to the next state and sends what that state allows. A lost connection stays lost.</summary>
    private void Advance(RelayClientState next)
    {
        lock (gate)
        {
            if (state == RelayClientState.NotConnected) return;
            state = next;
            SendQueued();
        }
    }
}
