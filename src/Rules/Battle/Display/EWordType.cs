namespace ZarnGame;

/// <summary>The kind of a floating value, which chooses its icon, colour and flight.</summary>
public enum EWordType
{
    HP_Add = 0,
    HP_Minus = 1,
    Mana_Add = 2,
    Mana_Minus = 3,
    Other = 4,
    RewardMoney = 5,
    RewardDiamond = 6,
    RewardNormalCard = 7,
    RewardRareCard = 8,
    RewardCharCard = 9,
    RewardEpicCard = 10,
    Ingredient = 11,
    Attack = 12,
    DiceControl = 13,
}
