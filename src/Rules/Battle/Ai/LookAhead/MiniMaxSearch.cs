namespace ZarnGame.MiniMaxAI;

/// <summary>
/// Minimax over whole turns: the searching player maximises, the others minimise. A turn is a group of decisions that ends with the dice; the dice
/// results are averaged before turns are compared.
/// </summary>
/// <param name="depth">The number of turns after which positions are scored.</param>
public sealed class MiniMaxSearch(IBattleControllerHandler battle, int depth, CancellationToken token)
{
    /// <summary>The positions visited.</summary>
    public int Visited { get; private set; }

    /// <summary>The search state of one player's turn, with the best line found so far.</summary>
    private sealed class Turn(bool isOwn, float alpha, float beta)
    {
        public readonly List<AIDecision> Decisions = [];
        public List<AIDecision> Best = [];
        public float Score = isOwn ? float.MinValue : float.MaxValue;
        public float Alpha = alpha, Beta = beta;
        public bool HasChoice;

        public bool IsOwn => isOwn;

        /// <summary>Alpha-beta cutoff: the previous player would avoid this line.</summary>
        public bool IsCut => HasChoice && Alpha >= Beta;

        public void Take(float score)
        {
            if (!HasChoice || (isOwn ? score > Score : score < Score))
            {
                Score = score;
                Best = [.. Decisions];
            }
            HasChoice = true;
            if (isOwn) Alpha = Math.Max(Alpha, score);
            else Beta = Math.Min(Beta, score);
        }
    }

    /// <returns>The best turn's decisions; empty if nothing is possible.</returns>
    /// <exception cref="OperationCanceledException">The time limit was reached.</exception>
    public List<AIDecision> FindBestTurn()
    {
        var turn = new Turn(isOwn: true, float.MinValue, float.MaxValue);
        if (depth > 0) PlayOn(turn, level: 1);
        return turn.Best;
    }

    private float Value(int level, bool isOwn, float alpha, float beta)
    {
        if (level > depth) return battle.GetScore();
        var turn = new Turn(isOwn, alpha, beta);
        PlayOn(turn, level);
        return turn.Score;
    }

    private void PlayOn(Turn turn, int level)
    {
        token.ThrowIfCancellationRequested();
        Visited++;
        var decisions = battle.GetDecisions();
        if (decisions.Count == 0) turn.Take(battle.GetScore());
        foreach (var use in decisions.Where(static decision => !decision.IsThrow).DistinctBy(static decision => decision.Meaning))
        {
            Try(use, turn, () => PlayOn(turn, level));
            if (turn.IsCut) return;
        }
        ThrowDice([.. decisions.Where(static decision => decision.IsThrow)], turn, level);
    }

    private void ThrowDice(List<AIDecision> throws, Turn turn, int level)
    {
        if (throws.Count == 0) return;
        float sum = 0;
        foreach (var dice in throws) Try(dice, turn, () => sum += Value(level + 1, !turn.IsOwn, turn.Alpha, turn.Beta));
        turn.Decisions.Add(throws[0]);
        turn.Take(sum / throws.Count);
        turn.Decisions.RemoveAt(turn.Decisions.Count - 1);
    }

    private void Try(AIDecision decision, Turn turn, Action goOn)
    {
        battle.ExecuteDecision(decision);
        turn.Decisions.Add(decision);
        goOn();
        turn.Decisions.RemoveAt(turn.Decisions.Count - 1);
        battle.RollbackDecision(1);
    }
}
