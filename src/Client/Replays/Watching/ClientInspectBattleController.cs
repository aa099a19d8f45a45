namespace ZarnGame.Client;

/// <summary>Somebody else's running battle. It follows the room like a player's, but never sends an input or an acknowledgement.</summary>
public class ClientInspectBattleController(ZezBattleRoomSetting roomSetting, string watcheePlayerKey) : ClientConnectBattleController
{
    private bool isEnteringAgain;

    /// <summary>When the battle ended for its players; <c>null</c> until the room has told.</summary>
    public DateTime? EndedAt { get; set; }

    public override bool IsSpectated => true;

    public override bool UseSelfAsLeftSideUI => false;

    public override bool WaitForEventAfterBattle => false;

    public override bool USE_TOP_CUT_IN => true;

    public override bool ReportsMissionProgress => false;

    public override bool TakesServerEvents => base.TakesServerEvents && !isEnteringAgain;

    /// <summary>The spectator may have missed the beginning.</summary>
    public override TimeSpan GetGameTime() => (EndedAt ?? finishTime) - roomSetting.battleStartTime;

    public override void SetInputs(string yourAccountID)
    {
        base.SetInputs(yourAccountID);
        for (var seat = 0; seat < inputTypes.Count; seat++) inputTypes[seat] = BattleInputType.InspectInput;
    }

    public override void Init()
    {
        base.Init();
        var data = ClientDataController.Instance;
        data.Loaded += OnReconnected;
        OnDestroyEvent += () => data.Loaded -= OnReconnected;
    }

    public override void InitHandler()
    {
        base.InitHandler();
        UseHandlers(typeof(ClientDAHandlerBase_Inspect<>));
    }

    public override void SendAck(EAckType ackType) { }

    /// <summary>Enters the watched room again; its answer replaces this controller.</summary>
    public override void LoseStep()
    {
        if (isEnteringAgain) return;
        isEnteringAgain = true;
        new EnterInspectRoomRequestHandler(roomSetting, watcheePlayerKey) { Replaces = this }.Send();
    }

    public override Type? ResultType => typeof(BattleResultPopup);

    /// <summary>The server forgets a spectator whose connection breaks, also one who was about to enter again.</summary>
    private void OnReconnected()
    {
        isEnteringAgain = false;
        if (dataModel.modelState != EBattleModelState.Finish) LoseStep();
    }
}
