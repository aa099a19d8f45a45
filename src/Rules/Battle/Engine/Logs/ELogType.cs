/*
 * Serves as the key of the counters in IngameLogger, except for GameResult, which is kept as the
 * flag PlayerLog.isWin and not as a sum.
 */
namespace ZarnGame;

/// <summary>The statistics of a battle.</summary>
public enum ELogType
{
    DamageDealt = 1,
    DamageTaken = 2,
    CardsUsed = 3,
    PointsSpent = 4,
    GameResult = 5,
    HealDealt = 6,
    IngredientChange = 8,
    ExpertPointGet = 20,
    RollOddStep = 30,
    RollEvenStep = 31,
    MovedStep = 32,
    TriggerWonder = 33,
    GodPossess = 34,
    BuildWonder = 35,
    Explosion = 36,
    GodActive = 37,
    Placement = 38,
    Equipment = 39,
    DamageByExplosion = 40,
    ModifyStep = 41,
    ApplyDiceBuff = 42,
}
