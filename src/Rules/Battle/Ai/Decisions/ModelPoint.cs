namespace ZarnGame;

/// <summary>The scores and death chances of the position before a decision.</summary>
public sealed record ModelPoint(float selfPoint, float enemyPoint, float selfDieChance, float enemyDieChance)
{
    public OwnTraps.Danger OwnTraps { get; init; }

    public int OwnLife { get; init; }

    /// <summary>Of the strongest enemy.</summary>
    public int EnemyLife { get; init; }
}
