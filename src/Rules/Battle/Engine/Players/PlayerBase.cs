namespace ZarnGame;

/// <summary>One player inside one battle model.</summary>
public partial class PlayerBase
{
    /// <summary>The player's identity and loadout; shared by every copy.</summary>
    public BattlePlayerInfo info;
    public int playerIndex;
    public int currentLife;
    public int currentMana;
    public EBattleModelType modelType;
    public EPlayerStatus status;
    public EConcedeStatus concedeStatus;
    private PlayerBase_TurnTimeData? mTurnTimeData;
    /// <summary><c>null</c> while off the board.</summary>
    public MapGridSlot? currentSlot;
    /// <summary>The facing, which is the direction of the next step.</summary>
    public EDirection currentDirection = EDirection.Middle;
    /// <summary>Clockwise or counterclockwise round the track.</summary>
    public EDirection currentClockDirection = EDirection.Middle;
    public int remainStep;
    public bool isMoving;
    /// <summary>Set by <see cref="init"/>, like the skill.</summary>
    public CharacterCard characterCard = null!;
    public CharacterActiveSkillCardBase activeSkillCard
    {
        get => m_activeSkillCard ??= m_original?.SkillToRead.Clone()!;
        set => m_activeSkillCard = value;
    }
    public BuffCarrier buffCarrier => m_buffCarrier ??= m_original!.BuffsToRead.CopyForAI(this);
    /// <summary>The front one fixes the next throw.</summary>
    public Queue<DiceBuff> diceBuffQueue
    {
        get => m_diceBuffQueue ??= new(m_original!.diceBuffQueue);
        set => m_diceBuffQueue = value;
    }
    /// <summary>Draw pile, hand and discard.</summary>
    public CardControll<AbstractZarnCardBase> cardControl => m_cardControl ??= m_original!.cardControl.CopyHandAndDeckForAI();
    /// <summary>The cards gained during the battle: a stack whose top is the front of its draw pile.</summary>
    public CardControll<AbstractZarnCardBase> slotDeck => m_slotDeck ??= m_original!.slotDeck.CopySlotDeckForAI();
    public CardLevelTransformationManager cardLevelTransformationManager;
    /// <summary>Ids of the deck cards that they have played, which spectators may see.</summary>
    public HashSet<int> HasPlayedCardFromDeckIndex => m_playedCards ??= [];
    public Dictionary<EGuildBossFightIngredientType, int> ownedIngredients => m_ownedIngredients ??= [];
    public BlessBase? bless;

    public PlayerBase(int playerIndex) : this(new BattlePlayerInfo()) => this.playerIndex = playerIndex;

    public PlayerBase(BattlePlayerInfo info)
    {
        this.info = info;
        m_buffCarrier = new();
        m_cardControl = new();
        m_slotDeck = new();
        cardLevelTransformationManager = new();
        m_diceBuffQueue = [];
        m_playedCards = [];
        m_ownedIngredients = [];
    }

    public PlayerBase_TurnTimeData turnTimeData
    {
        get => mTurnTimeData ??= new PlayerBase_TurnTimeData();
        set => mTurnTimeData = value;
    }

    public string GetWonderSkinId(EWonderType wonderType) => info.wonderSkinTable.GetValueOrDefault(wonderType, "");
}
