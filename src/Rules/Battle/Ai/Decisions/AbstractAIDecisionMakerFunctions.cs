namespace ZarnGame;

/// <summary>
/// What a computer player thinks of a position. "Self" is the player whose turn it is in the model, "enemy" the one
/// after him. Every trial happens on a copy; the battle itself is only read.
/// </summary>
public abstract partial class AbstractAIDecisionMakerFunctions
{
    /// <summary>Until <see cref="Init"/>, that of nobody in particular.</summary>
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

    /// <summary>Called between valuations. Who thinks beside a running screen pauses here when a frame's share is used up.</summary>
    internal virtual ValueTask Rest() => default;

    protected internal BattleModel Copy(BattleModel model)
    {
        copyTime++;
        return model.CopyForAI();
    }
}
