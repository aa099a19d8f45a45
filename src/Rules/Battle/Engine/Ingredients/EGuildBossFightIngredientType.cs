/*
 * Kinds of ingredient a player can own; BuyIngredientPIAction records them by number, so changing
 * a value would alter what stored rows mean.
 */
namespace ZarnGame;

public enum EGuildBossFightIngredientType
{
    Angel = 0,
    BlackPaint = 1,
    BowlingBall = 2,
    Brush = 3,
    Demon = 4,
    Fork = 5,
    GoatHorn = 6,
    GoldenRing = 7,
    GunPowder = 8,
    LuxuryFork = 9,
    MagicScroll = 10,
    RedPaint = 11,
    VacantDice = 12,
    Wing = 13,
    RoseR = 101,
    RosePi = 102,
    RosePur = 103,
    CoffeeBean = 201,
    CoffeeCup = 202,
    Milk = 203,
}
