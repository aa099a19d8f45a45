namespace ZarnGame;

/// <summary>The moments of a battle for which the display has a sound and an effect.</summary>
public enum TriggerEvent
{
    BigBoom = 2,
    HouseBuild = 4,
    Dice = 10,
    GodGoodLeave = 19,
    MoneyChange_Small = 21,
    MoneyChange_Middle = 22,
    MoneyChange_Big = 23,
    Posion = 26,
    PutNPC = 28,
    NPCLeave = 29,
    SmallBoom = 33,
    Teleport = 35,
    HouseBreak = 49,
    GodBadLeave = 53,
    ConvergenceEff = 58,
    PlayerMove = 60,
    TurnRound = 61,
    /// <summary>No event.</summary>
    NONE = 83,
    SuperPoison = 101,
    AttackHits = 103,
    AttackHits2 = 104,
    AttackHits3 = 105,
    BackAttackHits = 201,
    BackAttackHits2 = 202,
    BackAttackHits3 = 203,
    BackAttackHitsSimulation = 204,
    BackAttackHits2Simulation = 205,
    BackAttackHits3Simulation = 206,
}
