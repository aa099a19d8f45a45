namespace ZarnGame;

/// <summary>The position before a decision.</summary>
public sealed record ModelPoint(float selfPoint, float enemyPoint, float selfDieChance, float enemyDieChance);
