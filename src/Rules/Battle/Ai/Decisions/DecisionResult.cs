namespace ZarnGame;

/// <summary>A way to play one or more cards, and what it brings.</summary>
public class DecisionResult
{
    public float PointOffset;
    public float DieChanceOffset;
    /// <summary>How much likelier the player is to die in their next move.</summary>
    public float OwnRisk;
    /// <summary>Whether no enemy is left.</summary>
    public bool IsLastBlow;
    /// <summary>Enemies whom the cards kill at once, whatever is thrown next.</summary>
    public int Kills;
    /// <summary>The card uses in their order.</summary>
    public List<UsingCardInput> ListOfActions = [];
    /// <summary>The card of each entry in <see cref="ListOfActions"/>.</summary>
    public List<AbstractZarnCardBase> usedCard = [];
    public int DecisionCost = int.MaxValue;
    /// <summary>Mana that should be left afterwards.</summary>
    public int manaPreserve;

    /// <summary>Takes over the other result's values; the lists are shared, not copied.</summary>
    public void AbsorbData(DecisionResult other)
    {
        PointOffset = other.PointOffset;
        DieChanceOffset = other.DieChanceOffset;
        OwnRisk = other.OwnRisk;
        IsLastBlow = other.IsLastBlow;
        Kills = other.Kills;
        ListOfActions = other.ListOfActions;
        usedCard = other.usedCard;
        DecisionCost = other.DecisionCost;
        manaPreserve = other.manaPreserve;
    }

    public override string ToString() =>
        $"Decision Result: cards = {string.Concat(usedCard.Select(static card => card.GetName()))}, point = {PointOffset}, " +
        $"dieChance = {DieChanceOffset}, cost ={DecisionCost}, manaPreserve ={manaPreserve}";
}
