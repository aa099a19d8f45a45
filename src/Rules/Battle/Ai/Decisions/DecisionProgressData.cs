namespace ZarnGame;

/// <summary>A battle after some cards of a combination.</summary>
public class DecisionProgressData
{
    private OwnTraps.Danger? m_danger;

    public required BattleModel battleModel;
    /// <summary>The combination's next card.</summary>
    public int nextCheckIndex;
    public List<UsingCardInput> culmulateInput = [];
    /// <summary>The same cards with other draws, if they leave something to chance.</summary>
    public List<DecisionProgressData> OtherOutcomes = [];
    /// <summary>A card for each of the inputs.</summary>
    public List<AbstractZarnCardBase> usedCard = [];

    /// <summary>What the player's own side has laid on their way by then. It is looked for only once.</summary>
    internal OwnTraps.Danger Danger => m_danger ??= OwnTraps.Find(battleModel, battleModel.getCurrentPlayer()!);
}
