/*
 * Tells what caused a mana change; ModifyManaDA writes a history row only for StepOnWonder.
 */
namespace ZarnGame;

public enum EModifyManaSourceType
{
    TurnStart = 0,
    TurnEnd = 1,
    ConstructWonder = 2,
    God = 3,
    StepOnWonder = 4,
    Card = 5,
    CharSkill = 6,
    StepOnSlot = 7,
    SellCard = 8,
    BuyCard = 9,
    Buff = 10,
    BuyIngredient = 11,
    Bless = 12,
    Chest = 13,
}
