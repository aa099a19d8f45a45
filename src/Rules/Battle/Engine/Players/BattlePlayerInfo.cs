using ProtoBuf;

namespace ZarnGame;

/// <summary>One player's entry in a battle setting: identity, loadout and, at the end, rank.</summary>
[ProtoContract]
public partial class BattlePlayerInfo
{
    // Members with a non-zero initial value are always serialised; an omitted zero would be read back as that value.
    [ProtoMember(10, IsRequired = true)] public string playerAccountId = "defaultAccount";
    [ProtoMember(20, IsRequired = true)] public string playerAccountName = "defaultAccount";
    [ProtoMember(40)] public int startingMana;
    [ProtoMember(50, IsRequired = true)] private DeckDBEntity mPlayerDeck = new();
    [ProtoMember(60)] public int elo;
    [ProtoMember(63)] public int afterELO;
    [ProtoMember(66)] public int highestELO;
    [ProtoMember(67)] public int ladderELo;
    /// <summary>Card id to the level at which the player owns it.</summary>
    [ProtoMember(70)] public Dictionary<int, int> playerCardsLevelTable = [];
    /// <summary>The team: players of the same race are allies.</summary>
    [ProtoMember(80)] public int belongRace;
    [ProtoMember(90, IsRequired = true)] public int playerAccountLevel = 1;
    /// <summary>Only transported; the effective value is the computed <see cref="maxLife"/>.</summary>
    [ProtoMember(100)] public int m_maxLife;
    [ProtoMember(110)] public bool isAI;
    [ProtoMember(120)] public string AIBehaviorID = "";
    [ProtoMember(130)] public ConnectAIType connectAIType;
    [ProtoMember(140)] public string unionName = "";
    [ProtoMember(150, IsRequired = true)] public int portraitID = 1011;
    /// <summary>Percent of the computed life.</summary>
    [ProtoMember(160, IsRequired = true)] public int lifeRatio = 100;
    /// <summary>Replaces the computed life when above 0.</summary>
    [ProtoMember(170, IsRequired = true)] public int forceMaxLife = -1;
    [ProtoMember(180, IsRequired = true)] public bool canUseActiveSkill = true;
    [ProtoMember(220)] public WrapperForOverrideGrowthLv? wrapperForGrowthLv;
    [ProtoMember(222, IsRequired = true)] public int thisBattleArenaLv = -1;
    [ProtoMember(300)] public string bringDiceID = "";
    [ProtoMember(301)] public string charModelID = "";
    [ProtoMember(320)] public int winCount;
    [ProtoMember(400)] public Dictionary<EWonderType, string> wonderSkinTable = [];
    /// <summary>This player's client may run the battle's AI players.</summary>
    [ProtoMember(410)] public bool canControlAI;
    /// <summary>0 until ranked, 1 for the winners.</summary>
    [ProtoMember(420)] public int rank;
    [ProtoMember(430)] public bool isTie;
    [ProtoMember(440)] public bool hasComputeConclusion;
    [ProtoMember(500)] public EAICardUsageLimit aiCardUsageLimit;

    /// <summary>Cards made during the battle whose levels the replay must keep.</summary>
    public HashSet<int> cardMustHaveLevel = [];

    /// <summary>Setting it drops the parsed deck cards.</summary>
    public DeckDBEntity playerDeck
    {
        get => mPlayerDeck;
        set
        {
            mPlayerDeck = value;
            mDeckWithCardClass = null;
        }
    }

    /// <summary>The account's key without the mark of an AI player.</summary>
    public string GetPlayerData_PlayerKey() => isAI ? playerAccountId.Replace("AI_", "") : playerAccountId;
}

/// <summary>How an AI takes part online.</summary>
public enum ConnectAIType
{
    PvAI = 0,
    AIvAI = 1,
    PretentPvAI = 2,
}
