namespace ZarnGame;

/// <summary>The scores and death chances of the position before a decision.</summary>
public sealed record ModelPoint(float selfPoint, float enemyPoint, float selfDieChance, float enemyDieChance)
{
    /// <summary>The life that the player will probably lose in what their own side has laid.</summary>
    public float LifeInOwnTraps { get; init; }
}
