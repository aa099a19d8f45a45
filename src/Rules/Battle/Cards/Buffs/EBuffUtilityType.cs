namespace ZarnGame;

/// <summary>Below 0 a buff is bad for its holder, from 1 to 3 good.</summary>
public enum EBuffUtilityType
{
    NegativeFreeze = -99,
    NegativeSpirit = -3,
    NegativeEquip = -2,
    Negative = -1,
    Neutral = 0,
    Positive = 1,
    PositiveEquip = 2,
    PositiveSpirit = 3,
    Secrect = 4,
    Wonder = 5,
    Notify = 6,
    Chest = 7,
}
