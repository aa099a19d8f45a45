namespace ZarnGame;

/// <summary>What a card may be aimed at.</summary>
public enum EBattleTargetType
{
    Locked = -1,
    AnyPlayer = 0,
    EnemyPlayer = 1,
    AllyPlayer = 2,
    Self = 3,
    AnySpace = 10,
    EmptySpace = 11,
    EmptyOrPlayerSpace = 12,
    NPCSpace = 13,
    NoPlayer = 14,
    Wonders = 20,
    AllyWonders = 21,
    EnemyWonders = 22,
    LocalWonder = 23,
    LocalAllyWonder = 24,
    LocalEnemyWonder = 25,
    NonFreezedAnyPlayer = 30,
    NonFreezedEnemyPlayer = 31,
    NonFreezeAllyPlayer = 32,
    NonFreezeSelf = 33,
}

public static class EBattleTargetTypeExtension
{
    /// <summary>Aims at a player, who may be the caster.</summary>
    public static bool IsPlayer(this EBattleTargetType type) =>
        type is >= EBattleTargetType.AnyPlayer and <= EBattleTargetType.Self or >= EBattleTargetType.NonFreezedAnyPlayer;

    /// <summary>Aims at a wonder, whatever slot the caster stands on.</summary>
    public static bool IsWonder(this EBattleTargetType type) => type is >= EBattleTargetType.Wonders and <= EBattleTargetType.LocalEnemyWonder;
}
