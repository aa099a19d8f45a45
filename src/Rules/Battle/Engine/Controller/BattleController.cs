namespace ZarnGame;

/// <summary>
/// Runs one battle: input actions change the data model through display actions, which are then shown one by one on
/// the runtime model. The same class is the engine of the server, of local battles and of the AI's look-ahead. This
/// base shows nothing, so every action ends at once.
/// </summary>
public partial class BattleController
{
    /// <summary>Seconds that the last turn's timer started with.</summary>
    public float PrevTurnTime;
    public DateTime startTime;
    public DateTime finishTime;
    /// <summary>Key of the battle's replay record; -1 until it is known.</summary>
    public int battleRecordKey = -1;
    /// <summary>Set by <see cref="SetData"/>.</summary>
    public BattleSetting battleSetting = null!;
    /// <summary>What the rules see; made by <see cref="StartGame"/>.</summary>
    public BattleModel dataModel = null!;
    public GameLogHandler gameLogHandler = new();
    public readonly DAHandlerRecorder daHandlerRecorder = new();
    /// <summary>A death's slow motion has been shown; that happens once in a battle.</summary>
    public bool isSlowMotionMode;
    /// <summary>The winning team; -1 if there is none.</summary>
    public int winnerRace = -1;
    public Action<BattleController, GameOverDA>? OnGameOverDelegate;
    public Action<BattleController, string>? OnPlayerLeaveBeforeGameOver;
    public Action<string, EMissionRuleType, int, string>? StoreAction_OnMissionProgress;
    /// <summary>What has been shown so far; made by <see cref="StartGame"/>.</summary>
    public BattleModel runtimeModel = null!;
    public readonly Queue<PlayerInputActionBase> playerInputActionQueue = [];
    /// <summary>Applied to the data model and waiting to be shown.</summary>
    public Queue<DisplayActionBase> displayActionQueue = [];
    /// <summary>Prototypes by the exact class of display action; each action is shown by a clone.</summary>
    public Dictionary<Type, IDAHandlerBase> handlerTable = [];
    public Dictionary<int, BattleInputExecutorBase> playerInputs = [];
    public readonly NpcCreator npcCreator = new();
    /// <summary>Shared with both models.</summary>
    public List<BattlePointRule> allPointRules = [];
    /// <summary>The number of turns over which points count; 0 in unscored battles.</summary>
    public int pointCountTurns;
    /// <summary>The blessing that each player was granted, in the order of their first choice.</summary>
    public OrderedDictionary<int, string> startGamePlayerSelection = [];
    /// <summary>Every input action that passed its checks, for the replay.</summary>
    public readonly Queue<PlayerInputActionBase> pastPIAQueue = [];
    public readonly BattleCampaignManager campaignController = new();

    /// <summary>Time for the turn timer and for players who wait. Whoever owns the battle steps it.</summary>
    public readonly BattleClock clock = new();

    /// <summary>The battle runs in step with a server.</summary>
    public virtual bool IS_SYNCING => true;

    public virtual EBattleConnectionType GetConnectionType() => EBattleConnectionType.Online;

    public virtual EBattleConnectionType GetMapConnectionType() => EBattleConnectionType.Online;

    public bool DeathAsGhost => false;

    public virtual int getRoomId() => 0;

    /// <summary>What the game initialisation enqueues once the players are set up.</summary>
    public virtual List<DisplayActionBase> GetAfterPlayerInitDA() => [];

    public List<DisplayActionBase> CreateBlessDA() => [];

    public bool shouldGetReward_FromBattleCampaign() => campaignController.IsPassCampaignQuest();

    /// <summary>Whether the current player can use their skill or pay for any hand card.</summary>
    public bool IsEnoughMana() =>
        dataModel.getCurrentPlayer() is { } player
        && (player.activeSkillCard.IsSkillUsable
            || player.cardControl.hands.Values.Any(card => card.cardLevelExcel?.manaCost <= player.currentMana));
}
