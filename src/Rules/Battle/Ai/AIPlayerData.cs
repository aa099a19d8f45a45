namespace ZarnGame;

/// <summary>An AI player's personality, which every decision maker reads.</summary>
public partial class AIPlayerData
{
    public string personalityID = "";
    /// <summary>Use threshold by card id.</summary>
    public Dictionary<int, float> newThreshHoldForCard = [];
    /// <summary>Weights of a decision's gains and losses.</summary>
    public int AggresiveRatio = 1;
    public int DefensiveRatio = 1;
    public List<List<int>> AllCombinations = [];
    /// <summary>Weight by id of a card that slots hand out.</summary>
    public Dictionary<int, float> slotWeightForCardFromSlot = [];
    public float LevelOneWonderPoint = 200;
    public EWonderType preferWonder = EWonderType.TacticCenter;
    public EAIUsingCardType aiUsingCardType;
    public int manaPreservedPerTurn;
    /// <summary>The value of one mana point.</summary>
    public float treatManaRatio;
    public EAICardUsageLimit cardUsageLimit;
    /// <summary>Seconds before each decision.</summary>
    public float aiUseCardInterval;
}
