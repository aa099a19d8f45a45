namespace ZarnGame;

/// <summary>When a buff counts down.</summary>
public enum EBuffSustainRule
{
    Infinity = 0,
    TurnEnd = 1,
    TurnStart = 2,
    Step = 3,
    /// <summary>The buff counts its own uses.</summary>
    UseCount = 4,
    /// <summary>The buff counts how often it is passed on.</summary>
    PassCount = 5,
    /// <summary>It counts the turns of its holder's enemies, so that three of them are held off no longer than one.</summary>
    EnemyTurnEnd = 6,
}
