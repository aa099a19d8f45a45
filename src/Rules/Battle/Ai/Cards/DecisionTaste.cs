namespace ZarnGame;

/// <summary>Which of several good decisions a personality takes: weak players leave the best ones out.</summary>
public sealed class DecisionTaste(AIPlayerData personality)
{
    private const float NearEnough = 10;
    private const int ManaPerBoldness = 100;

    /// <summary>Beginners overlook that a card would kill, unless it is the one that they would play anyway.</summary>
    private bool SeesKills => personality.aiUsingCardType > EAIUsingCardType.UsingCardWithWorstEfficiency;

    /// <summary>Only the best players see that one card can prepare another.</summary>
    public bool SeesPlans => personality.aiUsingCardType == EAIUsingCardType.UsingCardWithMaxEfficiency;

    /// <returns>An empty result when nothing is worth it.</returns>
    public DecisionResult GetMaxValueInput(List<DecisionResult> decisions) =>
        (SeesKills ? GetSureKill(decisions) : null)
        ?? GetRandomDecision(GetDecisionCloseToCertainPoint(GetAllLethalDecision(decisions), NearEnough));

    /// <summary>The way to play one combination.</summary>
    public DecisionResult GetBestWay(List<DecisionResult> ways) =>
        (SeesKills ? GetSureKill(ways) : null) ?? GetDecisionByPoint(GetDecisionByMaxDieChance(ways));

    /// <summary>The best way to kill the most enemies at once; <c>null</c> if nobody can be killed.</summary>
    public static DecisionResult? GetSureKill(List<DecisionResult> decisions) =>
        decisions.Where(static decision => decision.Kills > 0).OrderByDescending(static decision => decision.Kills)
            .ThenByDescending(static decision => decision.PointOffset).FirstOrDefault();

    /// <summary>The decisions that bring an enemy closest to death or, if there are none, all that play a card.</summary>
    public static List<DecisionResult> GetAllLethalDecision(List<DecisionResult> decisions)
    {
        var deadliest = new List<DecisionResult>();
        float most = 0;
        foreach (var decision in decisions)
        {
            if (decision.DieChanceOffset > most)
            {
                deadliest.Clear();
                most = decision.DieChanceOffset;
            }
            else if (decision.DieChanceOffset < most || decision.usedCard.Count == 0) continue;
            deadliest.Add(decision);
        }
        return deadliest;
    }

    public List<DecisionResult> GetDecisionCloseToCertainPoint(List<DecisionResult> decisions, float allowedDifference)
    {
        var target = GetDecisionPoint(decisions.ConvertAll(static decision => decision.PointOffset));
        return decisions.FindAll(decision => decision.PointOffset > 0 && Math.Abs(decision.PointOffset - target) <= allowedDifference);
    }

    public static DecisionResult GetRandomDecision(List<DecisionResult> decisions) =>
        RandomGenerator.GetRandomOneElementFromList(decisions) ?? new DecisionResult();

    /// <returns>The score that the personality aims at, or an unreachable value if it has no target.</returns>
    public float GetDecisionPoint(List<float> points)
    {
        if (points.Count == 0) return float.MinValue;
        points.Sort();
        return PlaceIn(points.Count) is { } place ? points[place] : float.MaxValue;
    }

    public DecisionResult GetDecisionByPoint(List<DecisionResult> decisions)
    {
        decisions.Sort(CompareDecision);
        return PlaceIn(decisions.Count) is { } place ? decisions[place] : new DecisionResult();
    }

    /// <summary>The index that the personality picks from a list sorted worst to best.</summary>
    private int? PlaceIn(int count) => count == 0 ? null : personality.aiUsingCardType switch
    {
        EAIUsingCardType.UsingCardWithWorstEfficiency => 0,
        EAIUsingCardType.UsingCardWithMiddleDownEfficiency => count > 2 ? 1 : 0,
        EAIUsingCardType.UsingCardWithMiddleUpEfficiency => count > 2 ? count - 2 : count - 1,
        EAIUsingCardType.UsingCardWithMaxEfficiency => count - 1,
        _ => null,
    };

    public static List<DecisionResult> GetDecisionByMaxDieChance(List<DecisionResult> decisions)
    {
        var most = decisions.Select(static decision => decision.DieChanceOffset).DefaultIfEmpty().Max();
        return decisions.FindAll(decision => decision.DieChanceOffset == most);
    }

    /// <summary>Sorts worst to best: by lethality, value, cost, then smaller parameters.</summary>
    public static int CompareDecision(DecisionResult a, DecisionResult b)
    {
        var order = a.DieChanceOffset.CompareTo(b.DieChanceOffset);
        if (order == 0) order = a.PointOffset.CompareTo(b.PointOffset);
        if (order == 0) order = b.DecisionCost.CompareTo(a.DecisionCost);
        if (order == 0) order = SumOfParameters(b).CompareTo(SumOfParameters(a));
        return order != 0 ? order : b.ListOfActions.Count.CompareTo(a.ListOfActions.Count);
    }

    private static int SumOfParameters(DecisionResult decision) => decision.ListOfActions.Sum(static action => action.otherParam1);

    /// <summary>Each card has its threshold; the richer the player, the lower it is. A kill is worth any card.</summary>
    public bool ShouldPlayThisCombo(DecisionResult choice, int currentMana)
    {
        if (choice.Kills > 0 && SeesKills) return true;
        var threshold = choice.usedCard.Sum(card => personality.newThreshHoldForCard.GetValueOrDefault(card.cardBaseExcel!.id));
        return choice.PointOffset > threshold / (currentMana / ManaPerBoldness + 1);
    }
}
