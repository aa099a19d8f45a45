namespace ZarnGame;

/// <summary>What achievements listen to.</summary>
public enum EMedalRuleType
{
    AlwaysSuccess = 0,
    AlwaysFail = 1,
    MissionPoint = 2,
    DamageWithTwoChar = 3,
    /// <summary>The end of a battle.</summary>
    BattleWinRelated = 10,
    SingleBattle = 30,
    UnionEvent = 31,
    PVPFairFight = 32,
    AreanaLvUp = 33,
    HomelandRelated = 34,
}
