namespace ZarnGame.MiniMaxAI;

/// <summary>The battle as a search sees it: a position that goes forward by one decision and back again.</summary>
public interface IBattleControllerHandler
{
    /// <summary>All that is possible now, always in the same order; none when the battle is over.</summary>
    List<AIDecision> GetDecisions();

    void ExecuteDecision(AIDecision decision);

    void RollbackDecision(int decisionCount);

    /// <summary>Greater is better for the searching player.</summary>
    float GetScore();
}
