using ProtoBuf;

namespace ZarnGame;

/// <summary>
/// One command of a player or of the system. It travels between client and server and is kept in replays; the side
/// that is the authority draws its random values, and every side executes it alike.
/// </summary>
/// <remarks>Classes without a number here are used inside one process and never sent.</remarks>
[ProtoContract(IgnoreUnknownSubTypes = true)]
[ProtoInclude(1010, typeof(InitGamePIAction))]
[ProtoInclude(1020, typeof(RollDicePIAction))]
[ProtoInclude(1030, typeof(SelectDirectionPIAction))]
[ProtoInclude(1040, typeof(SellCardPIAction))]
[ProtoInclude(1050, typeof(UseCardPIAction))]
[ProtoInclude(1060, typeof(BuyCardPIAction))]
[ProtoInclude(1070, typeof(StartTurnPIAction))]
[ProtoInclude(1080, typeof(ConstructWonderPIAction))]
[ProtoInclude(1090, typeof(PlayerStartTurnPIAction))]
[ProtoInclude(1100, typeof(UseActiveSkillPIAction))]
[ProtoInclude(1110, typeof(GameOverPIAction))]
[ProtoInclude(1120, typeof(SyncChangeTurnPIAction))]
[ProtoInclude(1130, typeof(RefreshTurnTimePIAction))]
[ProtoInclude(1140, typeof(ConcedePIAction))]
[ProtoInclude(1150, typeof(DiscardPIAction))]
[ProtoInclude(1160, typeof(BuyIngredientPIAction))]
[ProtoInclude(1170, typeof(LeaveRoomPIAction))]
[ProtoInclude(1200, typeof(StartGame_FinishAllSpeical_PIAction))]
[ProtoInclude(1210, typeof(StartGame_AskingBless_PIAction))]
[ProtoInclude(1220, typeof(StartGame_ChooseBless_PIAction))]
[ProtoInclude(9010, typeof(TestPIAction))]
[ProtoInclude(9020, typeof(TestSkillCooldownPIAction))]
public abstract partial class PlayerInputActionBase
{
    /// <summary>True if the server acted for a player whose time ran out.</summary>
    [ProtoMember(1)] public bool isServerForceAction;
    /// <summary>The server's running number; -1 until given.</summary>
    [ProtoMember(2, IsRequired = true)] public int piaIndex = -1;
    /// <summary>The acting player; -1 for the system.</summary>
    [ProtoMember(10)] public int playerIndex;

    // How long an AI thought about this action.
    [ProtoMember(100)] public float aiThinkSeconds;
    [ProtoMember(101)] public int maxDepth;
    [ProtoMember(102)] public float aiStartThinkSeconds;

    /// <summary>The result of the check in <see cref="ExecuteAction"/>; NotExcute until then.</summary>
    public GameOPResultCode resultCode;
    public DateTime time;
    public int mSecond;
    public int turn;
    public int roundTripTime;
    /// <summary>The runtime model's state when the controller took the action from its queue.</summary>
    public EBattleModelState beforeModelState = EBattleModelState.WaitingSystemAction;

    protected PlayerInputActionBase() { }

    protected PlayerInputActionBase(int playerIndex) => this.playerIndex = playerIndex;

    public virtual bool IsServerSendOnly => false;

    public virtual bool ShouldRecordInReplay => true;

    /// <summary>In a replay the next action follows at once.</summary>
    public virtual bool getNextWhenReplay => false;

    /// <summary>The data model's state in which the action may run.</summary>
    public virtual EBattleModelState AllowBreakState => EBattleModelState.WaitingSystemAction;

    /// <summary>True if the action carries values that only the rules may set; such an action is refused from outside.</summary>
    public virtual bool ClaimsRights => false;

    /// <summary>Only the current player may send it.</summary>
    public virtual bool requirePlayerIndex => false;

    public int Turn => turn;

    /// <summary>Draws the action's random values; called on the authority only, just before it runs.</summary>
    public virtual void DetermineRandomValue(BattleController controller) { }

    /// <summary>Checks the action without changing anything.</summary>
    public virtual GameOPResultCode CheckAction(BattleController controller) => GameOPResultCode.Success;

    /// <summary>The rule step. Derived classes call this first and return its failure unchanged.</summary>
    public virtual GameOPResultCode ExecuteAction(BattleController controller)
    {
        if (resultCode == GameOPResultCode.NotExcute) resultCode = CheckAction(controller);
        turn = controller.dataModel.turnCount;
        return resultCode;
    }

    /// <summary>A copy of the members that travel, as another machine would receive it.</summary>
    public PlayerInputActionBase WireCopy() => Serializer.DeepClone(this);

    public void SetBeforeModelState(EBattleModelState state) => beforeModelState = state;

    public void ResetResultCode() => resultCode = GameOPResultCode.NotExcute;

    /// <summary>Records the seconds elapsed since the action's time stamp.</summary>
    public void FinishTime() => mSecond = (int)Math.Floor((TimeControl.GetNowTime() - time).TotalMilliseconds);
}
