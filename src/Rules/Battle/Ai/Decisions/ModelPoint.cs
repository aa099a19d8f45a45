namespace ZarnGame;

/// <summary>The scores and death chances of the position before a decision.</summary>
public sealed record ModelPoint(float selfPoint, float enemyPoint, float selfDieChance, float enemyDieChance);
