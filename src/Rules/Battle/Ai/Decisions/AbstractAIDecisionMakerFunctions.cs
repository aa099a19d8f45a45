namespace ZarnGame;

/// <summary>
/// Scores positions for a computer player. "Self" is the model's current player, "enemy" the next one. Every trial runs on a copy; the real battle is
/// only read.
/// </summary>
public abstract partial class AbstractAIDecisionMakerFunctions
{
    /// <summary>A neutral personality until <see cref="Init"/> is called.</summary>
    public AIPlayerData AIPlayer = new() { aiUseCardInterval = 0.3f };
    // Written by every valuation of a position.
    public float selfPoint;
    public float enemyPoint;
    /// <summary>In [0, 1].</summary>
    public float selfDieChance;
    public float enemyDieChance;
    /// <summary>Copies of the battle made since the last reset.</summary>
    public int copyTime;

    public virtual void Init(AIPlayerData personality) => AIPlayer = personality;

    public void ResetCopyTime() => copyTime = 0;

    /// <summary>Called between valuations. A decision maker on the main thread suspends here when its time slice is used up.</summary>
    internal virtual ValueTask Rest() => default;

    protected internal BattleModel Copy(BattleModel model)
    {
        copyTime++;
        return model.CopyForAI();
    }
}
