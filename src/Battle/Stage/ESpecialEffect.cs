namespace ZarnGame.Battle;

/// <summary>What sticks to a token for a while. The effects have the members' names.</summary>
public enum ESpecialEffect
{
    NONE = 0,
    Freeze = 1,
    Corvin = 2,
    FatigueBomb = 3,
    Secret = 4,
}
