using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>
/// The authoritative copy of an online battle. It shows nothing, but stops at the display actions that clients acknowledge, so it never runs
/// ahead of their screens.
/// </summary>
public sealed class RoomBattle : BattleController
{
    /// <summary>Clients acknowledge a turn's start before they announce it, and the player's clock starts behind the announcement.</summary>
    internal const float SecondsToAnnounceTurn = 2.5f;

    private const float SecondsForChoice = 8;

    private static readonly IReadOnlyDictionary<Type, EAckType> AcknowledgedActions = new Dictionary<Type, EAckType>
    {
        [typeof(InitPlayerDA_AddStartingBuffAndCard)] = EAckType.StartGame,
        [typeof(SomeoneTurnStartDA)] = EAckType.StartTurn,
        [typeof(SelectBuildWonderDA)] = EAckType.SelectBuildWonder,
        [typeof(SelectBuyIngredientDA)] = EAckType.SelectBuyIngredient,
        [typeof(SomeoneTurnEndDA)] = EAckType.EndTurn,
    };

    private readonly Action<PlayerInputActionBase> onAccepted;
    private readonly Dictionary<string, PlayerMissionController> missionProgress = [];

    /// <summary>While stored inputs are run again: the system inputs that the rules have asked for and that haven't come yet.</summary>
    private List<PlayerInputActionBase>? owedInputs;

    private DisplayActionBase? heldAction;
    private DisplayActionBase? timedQuestion;

    /// <param name="onAccepted">Gets every new input with its random values, before it runs.</param>
    internal RoomBattle(BattleSetting setting, Action<PlayerInputActionBase> onAccepted)
    {
        this.onAccepted = onAccepted;
        var own = Serializer.DeepClone(setting);
        own.initAsServantServer();
        SetData(own);
        SetInputs(Enumerable.Range(0, own.playerInfoList.Count).ToDictionary(static seat => seat, static _ => new BattleInputExecutorBase()));
        SetCallbacks(null, (player, rule, progress, param) => MissionProgressOf(player).AddMissionProgress(rule, progress, param), null);
        if (own.targetCampaignId != "") SetCampaignData(own.targetCampaignId);
        Init();
    }

    /// <summary><c>null</c> while the battle runs.</summary>
    public GameOverDA? End { get; private set; }

    /// <summary>The acknowledgement that the battle has stopped for, if any.</summary>
    internal EAckType? AwaitedAck => heldAction == null ? null : AckFor(heldAction);

    /// <summary>On <see cref="BattleController.clock"/>.</summary>
    internal double HeldSince { get; private set; }

    /// <summary>When the battle answers for a late player; <c>null</c> if it never does.</summary>
    internal double? Deadline => battleSetting.forceAction && battleTimeControl is { isWorking: true, isPause: false } timer ? timer.ForceActionTime : null;

    protected override bool IsAwaitingServer => owedInputs is { Count: > 0 } || base.IsAwaitingServer;

    /// <summary>What a player has done in this battle that counts for missions.</summary>
    public PlayerMissionController MissionProgressOf(string playerKey) =>
        missionProgress.TryGetValue(playerKey, out var progress) ? progress : missionProgress[playerKey] = new PlayerMissionController();

    /// <summary>Called for the damage of new inputs, not for that of stored ones which are run again.</summary>
    internal Action<ReceiveDamageDA>? Damaged { get; set; }

    public override void RecordBattleDA(DisplayActionBase da)
    {
        if (owedInputs == null && da is ReceiveDamageDA damage) Damaged?.Invoke(damage);
        da.mSubActions?.ForEach(RecordBattleDA);
    }

    public override int getRoomId() => battleSetting.roomId;

    public override void Sync_StartGame(bool forceStart) => EnqueueStartGameActions(forceStart);

    public override void InitHandler()
    {
        handlerTable = AcknowledgedActions.Keys.Append(typeof(New_PlayerStayAtSlotDA))
            .ToDictionary(static type => type, static IDAHandlerBase (_) => new Hold());
        handlerTable[typeof(GameOverDA)] = new NoteEnd();
    }

    public override void SetAcionTime(float remainTime, bool isTurnAction)
    {
        base.SetAcionTime(isTurnAction ? remainTime + SecondsToAnnounceTurn : remainTime, isTurnAction);
        // The announcement isn't charged to the player's reserve of time.
        if (isTurnAction) PrevTurnTime = remainTime;
    }

    public override void EnqueuePlayerInputActionInside(PlayerInputActionBase pia)
    {
        if (owedInputs == null) base.EnqueuePlayerInputActionInside(pia);
        else if (!owedInputs.Exists(owed => owed.GetType() == pia.GetType())) owedInputs.Add(pia);
    }

    /// <summary>What a client sends once it has shown the action. The offer of a slot on which a ride ends is a part of the arrival there.</summary>
    internal static EAckType? AckFor(DisplayActionBase action) => AcknowledgedActions.TryGetValue(action.GetType(), out var ack)
        ? ack
        : action.mSubActions?.Select(AckFor).FirstOrDefault(static found => found != null);

    /// <summary>
    /// Starts the battle and runs the inputs that were accepted before, with the random values they had then. <see cref="GoOn"/> has to follow.
    /// Until then the battle calls nobody, so this can run on any thread.
    /// </summary>
    /// <exception cref="InvalidOperationException">The rules refuse one of them, so they have changed since.</exception>
    internal void Start(IReadOnlyList<PlayerInputActionBase> stored)
    {
        owedInputs = [];
        battleSetting.shouldDetermineRandomValue = false;
        StartGame();
        foreach (var input in stored.ToList())
        {
            owedInputs.RemoveAll(owed => owed.GetType() == input.GetType());
            var copy = input.WireCopy();
            copy.time = input.time;
            EnqueuePlayerInputAction(copy);
            if (pastPIAQueue.Count != input.piaIndex)
                throw new InvalidOperationException($"Room {getRoomId()}: the stored input {input.piaIndex}, {input}, is refused.");
        }
    }

    /// <summary>Runs what the rules have asked for since the last stored input. From here on, all inputs are new.</summary>
    internal void GoOn()
    {
        var owed = owedInputs!;
        owedInputs = null;
        battleSetting.shouldDetermineRandomValue = true;
        EnqueuePlayerInputActionList(owed);
    }

    /// <summary>Goes on from the action that <see cref="AwaitedAck"/> belongs to.</summary>
    internal void Release()
    {
        var shown = heldAction!;
        heldAction = null;
        FinishDA(shown);
    }

    /// <summary>What the clock would answer for the seat.</summary>
    internal PlayerInputActionBase? DefaultAnswerOf(int seat) => MakeAnswers().FirstOrDefault(answer => answer.IsServerSendOnly || SeatOf(answer) == seat);

    protected override void OnInputAccepted(PlayerInputActionBase pia)
    {
        if (owedInputs == null)
        {
            pia.piaIndex = pastPIAQueue.Count;
            pia.time = TimeControl.GetNowTime();
            onAccepted(pia);
        }
        else if (pia is PlayerStartTurnPIAction)
        {
            // Computing a turn's time also keeps the player's reserve of time, which later turns need.
            var player = dataModel.players[pia.playerIndex];
            battleSetting.turnTimeRule.Compute(player);
            player.turnTimeData.ClearSingleTurnData();
        }
    }

    protected override void OnAsked()
    {
        var (question, seconds) = TimedQuestion();
        var isTurnGoingOn = question == null && ReturnToTurnTimer();
        if (!isTurnGoingOn && (question != timedQuestion || battleTimeControl is not { isWorking: true })) SetAcionTime(seconds, isTurnAction: false);
        timedQuestion = question;
        ResumeCountDown();
    }

    /// <returns>No question while the player is free to act, which runs on the turn's timer.</returns>
    private (DisplayActionBase? Question, float Seconds) TimedQuestion()
    {
        var definitions = GameDefinitions.Instance;
        var (type, seconds) = runtimeModel.modelState switch
        {
            EBattleModelState.ChooseBless => (typeof(StartGame_BlessSelection_DA), definitions.ServerForceMoveTime_SelectBuffState),
            EBattleModelState.AcceptBuildingWonder => (typeof(SelectBuildWonderDA), definitions.ServerForceMoveTime_SelectBuildWonderState),
            EBattleModelState.AcceptBuyIngredient => (typeof(SelectBuyIngredientDA), definitions.ServerForceMoveTime_SelectBuyIngredientState),
            EBattleModelState.AcceptDirectionAction => (typeof(SelectDirectionDA), SecondsForChoice),
            EBattleModelState.AcceptDiscard => (typeof(SelectDiscardDA), SecondsForChoice),
            _ => (null, SecondsForChoice),
        };
        return (type == null ? null : dataModel.LastDA(type), seconds);
    }

    private sealed class Hold : DAHandlerBase<DisplayActionBase, RoomBattle>
    {
        public override void ExecuteDA(DisplayActionBase cmd, BattleController controller, Action<DisplayActionBase> OnFinish)
        {
            var battle = (RoomBattle)controller;
            if (battle.owedInputs != null || AckFor(cmd) == null) OnFinish(cmd);
            else
            {
                battle.heldAction = cmd;
                battle.HeldSince = battle.clock.Now;
            }
        }
    }

    private sealed class NoteEnd : DAHandlerBase<GameOverDA, RoomBattle>
    {
        public override void ExecuteDA(DisplayActionBase cmd, BattleController controller, Action<DisplayActionBase> OnFinish)
        {
            ((RoomBattle)controller).End = (GameOverDA)cmd;
            controller.finishTime = TimeControl.GetNowTime();
            OnFinish(cmd);
        }
    }
}
