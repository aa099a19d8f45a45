using Engine;

namespace ZarnGame.Client;

/// <summary>
/// Blocks the screen while it logs in again and resumes a running battle. Requests sent meanwhile wait in
/// <see cref="HeldRequests"/> and go out on the new connection. It tries for as long as it takes; after some attempts the player may leave.
/// </summary>
public class ReconnectBar : UIBarBase
{
    [Part] public SceneObject circleObj = null!;
    [Part] public SceneObject reconnectingNote = null!;
    [Part] public SceneObject wayOut = null!;

    /// <summary>How much longer an attempt may take once the first ones have run out of time. A slow link would never get through otherwise.</summary>
    private const int SlowFactor = 3;

    private GameOPResultCode reason;
    private int retryCount;
    [NotCopied] private HeldRequests? heldRequests;

    /// <summary>Counts all attempts, so that a late answer to an earlier one is recognised and dropped.</summary>
    private int attempt;

    /// <summary>The real time of the current attempt's start or its last answer.</summary>
    private double lastRetryStartTime;
    private bool hasAttemptFailed;

    public bool IsReconnection { get; private set; }

    public override bool isVeryImportant => true;

    private bool IsSlow => retryCount >= Settings.RECONNECT_MAX_RETRY_COUNT;

    private static ConnectionController Connection => ConnectionController.Instance;

    private static GameDefinitions Settings => GameDefinitions.Instance;

    public void SetShowReason(GameOPResultCode reason) => this.reason = reason;

    public override void OnShow()
    {
        if (IsReconnection) return;
        // A reconnect that nobody waits for goes unnoticed.
        circleObj.Active = ConnectionController.IsInBattle || reason == GameOPResultCode.Disconnect_TransparentBarTimeout;
        OfferWayOut(false);
        IsReconnection = true;
        heldRequests = Connection.HeldRequests;
        heldRequests.Begin();
        Connection.SendCustomLogToWeb("ReconnectBar", "OnShow");
        // The first attempt starts with the next frame: it may give up at once, and a bar cannot be hidden inside its own OnShow.
        retryCount = -1;
        lastRetryStartTime = double.NegativeInfinity;
    }

    public override void OnHide() => Stop();

    /// <summary>Stops reconnecting and drops the held requests.</summary>
    public void Cancel()
    {
        if (IsReconnection) Screens.HideBar<ReconnectBar>();
    }

    public void OnClick_BackToLogin() => Connection.BackToLogin_ForceReload();

    protected override void OnFrame()
    {
        if (!IsReconnection) return;
        Object.World.Input.TakeDown(Key.Escape);
        if (!circleObj.Active && (!Connection.HeldRequests.IsEmpty || retryCount > 0))
        {
            circleObj.Active = true;
            Connection.SendCustomLogToWeb("ReconnectBar", "RealShowCircle");
        }
        // The server has answered. What it is asked before the login has time limits of its own.
        if (MPClientWrapperBase.Instance.GetMasterClient is { State: RelayClientState.Connected }) lastRetryStartTime = Clock.RealTime;
        var patience = hasAttemptFailed ? Settings.RECONNECT_MIN_RETRY_SECOUND : Settings.RECONNECT_MAX_RETRY_SECOUND * (IsSlow ? SlowFactor : 1);
        if (Clock.RealTime - lastRetryStartTime <= patience) return;
        retryCount++;
        Reconnect();
    }

    protected override void OnDestroyed() => Stop();

    private void Reconnect()
    {
        attempt++;
        lastRetryStartTime = Clock.RealTime;
        hasAttemptFailed = false;
        if (retryCount == Settings.RECONNECT_MAX_RETRY_COUNT)
        {
            OfferWayOut(true);
            Connection.SendCustomLogToWeb("Disconnect", "ReconnectFailed");
        }
        // An earlier attempt may have logged in and then lost an answer.
        Connection.CloseConnection();
        Connection.TryToReconnect(ForThisAttempt<LogInResponse>(OnLoginResponse), ForThisAttempt<GetAllPlayerDataResponse>(OnGetAllResponse));
    }

    public void OfferWayOut(bool isOffered)
    {
        reconnectingNote.Active = !isOffered;
        wayOut.Active = isOffered;
    }

    private Action<T> ForThisAttempt<T>(Action<T> onAnswer)
    {
        var asking = attempt;
        return answer =>
        {
            if (attempt == asking) onAnswer(answer);
        };
    }

    private void OnLoginResponse(LogInResponse response)
    {
        lastRetryStartTime = Clock.RealTime;
        hasAttemptFailed = !response.Result.IsGeneralSuccsess();
    }

    private void OnGetAllResponse(GetAllPlayerDataResponse response)
    {
        if (!response.Result.IsGeneralSuccsess())
        {
            hasAttemptFailed = true;
            return;
        }
        lastRetryStartTime = Clock.RealTime;
        var roomId = BattleBridgeController.Instance.RoomToResume(response.retData?.playerDBEntity?.RoomID ?? -1);
        if (roomId > 0) BattleFlow.Instance.Enter();
        Connection.NotifyReconnected();
        if (roomId > 0)
        {
            Connection.ResumeBattle(roomId, ForThisAttempt<EnterBattleRoomResponse>(OnResumeBattle));
            return;
        }
        Finish(isBattleResumed: false);
    }

    private void OnResumeBattle(EnterBattleRoomResponse response)
    {
        Finish(isBattleResumed: true);
        if (response.Result.IsGeneralSuccsess()) return;
        // The server is there, but the room isn't.
        BattleBridgeController.Instance.BreakOff();
        Screens.Tell(response.Result.getDisplayString());
        Connection.SendCustomLogToWeb("Disconnect", $"OnResumeBattleFailed:{response.Result}");
    }

    private void Finish(bool isBattleResumed)
    {
        var held = Connection.HeldRequests.End();
        Screens.HideBar<ReconnectBar>();
        // The room has moved on: inputs and acknowledgements from before would apply to the wrong step.
        if (isBattleResumed) held.RemoveAll(static request => request is BattlePlayerInputRequest or SCAckRequest or StartMatchmakingRequest);
        // The server forgets a search when its connection ends, but one that begins only now goes on.
        else if (BattleFlow.Instance.Place != PlayerPlace.Searching || !held.Exists(static request => request is StartMatchmakingRequest))
        {
            held.RemoveAll(static request => request is StartMatchmakingRequest);
            MatchSearch.End(ConnectionController.isMatching ? TellOfEndedSearch : null);
        }
        foreach (var request in Connection.UnansweredRequests.TakeWithdrawn())
        {
            if (!isBattleResumed || request is not StartMatchmakingRequest) Connection.Refuse(request);
        }
        if (Settings.RESEND_REQUEST_AFTER_RECONNECT) held.ForEach(static request => Connection.Send(request));
        Connection.SendCustomLogToWeb("ReconnectBar", "OnHideAndConnectSuccess");
    }

    private static void TellOfEndedSearch() =>
        Screens.ShowLifeTimeMessage(Localizer.GetLocalization("UIMatchMaking", "SearchEnded"));

    private void Stop()
    {
        if (!IsReconnection) return;
        IsReconnection = false;
        attempt++;
        heldRequests?.End();
    }
}
