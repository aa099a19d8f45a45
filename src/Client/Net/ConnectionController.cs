using Engine;

namespace ZarnGame.Client;

/// <summary>
/// The hub between the connections and the game: it logs in and out, and hands responses and events to their handlers on the main
/// thread. Features add their request shortcuts in partial files of their own.
/// </summary>
public partial class ConnectionController : MonoSingleton<ConnectionController>
{
    public SendFriendFightEvent? storeFriendFightEvent;

    /// <summary>True while a battle other than a demonstration runs.</summary>
    public static bool IsInBattle => ClientBattleControllerBase.IsInBattle;

    /// <summary>A frame never takes that long, and clocks are corrected by less again and again.</summary>
    private static readonly TimeSpan LongestStep = TimeSpan.FromMinutes(5);

    private DateTime lastFrame = Clock.Now;

    public ConnectionTrace Trace { get; } = new();

    public HeldRequests HeldRequests { get; } = new();

    public UnansweredRequests UnansweredRequests { get; } = new();

    private static MPClientWrapperBase Clients => MPClientWrapperBase.Instance;

    protected override void OnCreated()
    {
        base.OnCreated();
        CustomWebLog.Send = SendCustomLogToWeb;
        TransparentBar.Disconnected = (reason, _) => Disconnect(reason);
        OperationClient.InitializeAsync();
    }

    protected override void OnFrame()
    {
        Clients.GetMasterClient?.Pump();
        if (!Clients.isServantEqualToMaster) Clients.GetServantClient?.Pump();
        FetchOPFromQ();
        ResumeActions();
        PostNextWebLog();
        FollowClock();
        if (Clients.GetMasterClient is { IsRunning: false }) Disconnect(GameOPResultCode.Disconnect_ThreadDisappeared);
    }

    /// <summary>The server tells its time only at a login. So the game logs in again if the machine's clock was set, or the machine has slept.</summary>
    private void FollowClock()
    {
        var step = Clock.Now - lastFrame;
        lastFrame = Clock.Now;
        if (step.Duration() > LongestStep && IsPlayerLoaded) Disconnect(GameOPResultCode.Disconnect_Disconnect);
    }

    protected override void OnQuit() => Clients.DisconnectAll();
}
