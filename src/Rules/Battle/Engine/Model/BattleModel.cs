namespace ZarnGame;

/// <summary>
/// The whole state of one battle. A battle has two: the data model, which the rules see, and the runtime model, which
/// follows what is shown. It draws no random value: those it holds came inside input actions.
/// </summary>
public partial class BattleModel
{
    public EBattleModelType modelType;
    /// <summary>Set by the map initialisation.</summary>
    public FullMapData mapData = null!;
    public EBattleModelState modelState { get; set; }
    /// <summary>A player's index is the place in this list.</summary>
    public List<PlayerBase> players = [];
    public ArenaExcelEntity? arenaData;
    /// <summary>Rounds started.</summary>
    public int turnCount;
    /// <summary>-1 before the first turn.</summary>
    public int currentPlayerIndex = -1;
    public int nextNPCID;
    public int nextBuildingID;
    /// <summary>The latest dice throw's value in [0, 1), from which the rules of that move derive their picks.</summary>
    public double storeRandomValue;
    /// <summary>The values of the latest turn start; replaced as a whole, never changed in place.</summary>
    public List<double> storedRandomValues = NoValues;
    /// <summary>Every action applied to this model.</summary>
    public List<DisplayActionBase> allPastDA = [];
    /// <summary>Starts the battle's timer: seconds, and whether it is a turn's. Set on the data model only.</summary>
    public Action<float, bool>? SetRemainTime;
    /// <summary>The seconds left. Set on the runtime model only.</summary>
    public Func<float>? GetRemainTime;
    /// <summary>An AI's copy: it reports no statistics and no mission progress.</summary>
    public bool ISAIUSE;
    public Dictionary<int, long>? playerIndexPointDic;
    /// <summary>Shared by all models of a battle.</summary>
    public List<BattlePointRule> allPointRules = NoRules;
    /// <summary>The actions for the replay record; filled on the data model only.</summary>
    public Queue<DisplayActionBase> pastDAQueue => field ??= new(RecordedActionsOfABattle);
    public string? unionBossStageID;
    public readonly Lock npcIDLock;
    public Action<string, EMissionRuleType, int, string>? OnAddMissionProgress;
    public IngameLogger logger
    {
        get
        {
            if (field == null) InitLogger();
            return field!;
        }
        private set;
    }

    /// <summary>About as many as most duels need, so that the list hardly ever grows.</summary>
    private const int ActionsOfABattle = 800;
    private const int RecordedActionsOfABattle = 50;
    private static readonly List<double> NoValues = [];
    private static readonly List<BattlePointRule> NoRules = [];

    public BattleModel() => npcIDLock = new();

    public void initModel()
    {
        mapData = null!;
        players = [];
        turnCount = 0;
        currentPlayerIndex = -1;
        nextNPCID = 0;
        allPastDA.EnsureCapacity(ActionsOfABattle);
    }

    public void InitLogger() => (logger = new()).Init(players);

    public void RecordLastDA(DisplayActionBase da)
    {
        if (m_keepsHistory) allPastDA.Add(da);
    }

    public DisplayActionBase? LastDA() => allPastDA.Count == 0 ? null : allPastDA[^1];

    /// <summary>The latest action of exactly that class.</summary>
    public DisplayActionBase? LastDA(Type type)
    {
        for (var i = allPastDA.Count - 1; i >= 0; i--)
            if (allPastDA[i].GetType() == type) return allPastDA[i];
        return null;
    }

    /// <summary>The player whose turn it is. Between two turns it is -1, although <see cref="currentPlayerIndex"/> is still the player before.</summary>
    public int TurnOwner => allPastDA.FindLast(static da => da is SomeoneTurnStartDA or SomeoneTurnEndDA) is SomeoneTurnEndDA ? -1 : currentPlayerIndex;

    /// <summary>Whether the current player has thrown the dice.</summary>
    public bool HasThrownThisTurn => m_imaginesThrow ||
        allPastDA.FindLast(static da => da is RollDiceDA or SomeoneTurnStartDA or SomeoneTurnEndDA) is RollDiceDA;

    /// <summary>A turn has begun, and its player can still play cards and throw.</summary>
    public bool IsBeforeThrow => TurnOwner >= 0 && !HasThrownThisTurn;

    private bool m_imaginesThrow;

    /// <summary>For a copy on which the current player walks without a throw.</summary>
    internal void ImagineThrow() => m_imaginesThrow = true;

    /// <summary>Whether the current player has played a card; their skill doesn't count.</summary>
    public bool HasPlayedCardThisTurn => allPastDA.FindLast(static da => da is PlayCardDA or SomeoneTurnStartDA) is PlayCardDA;

    public int CardsPlayedThisTurn => allPastDA.Skip(allPastDA.FindLastIndex(static da => da is SomeoneTurnStartDA) + 1).Count(static da => da is PlayCardDA);

    /// <summary>Whether the walk of the current turn has ended on a slot.</summary>
    public bool HasWalkedThisTurn => allPastDA.FindLast(static da => da is StayAtSlotDA or SomeoneTurnStartDA) is StayAtSlotDA;

    public void ClearStoredDA()
    {
        allPastDA.Clear();
        pastDAQueue.Clear();
    }
}
