namespace ZarnGame.MiniMaxAI;

/// <summary>The battle as a search sees it: a position that can advance by one decision and undo it.</summary>
public interface IBattleControllerHandler
{
    /// <summary>All legal decisions, always in the same order; empty when the battle is over.</summary>
    List<AIDecision> GetDecisions();

    void ExecuteDecision(AIDecision decision);

    void RollbackDecision(int decisionCount);

    /// <summary>Greater is better for the searching player.</summary>
    float GetScore();
}
