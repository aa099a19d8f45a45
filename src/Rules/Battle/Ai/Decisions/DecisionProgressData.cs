namespace ZarnGame;

/// <summary>A battle after some cards of a combination.</summary>
public class DecisionProgressData
{
    public required BattleModel battleModel;
    /// <summary>The combination's next card.</summary>
    public int nextCheckIndex;
    public List<UsingCardInput> culmulateInput = [];
    /// <summary>The battle after the same cards with other draws, if they leave something to chance.</summary>
    public List<BattleModel> OtherOutcomes = [];
    /// <summary>A card for each of the inputs.</summary>
    public List<AbstractZarnCardBase> usedCard = [];
}
