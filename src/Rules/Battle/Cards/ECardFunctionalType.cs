/*
 * What a card is used for; an unset value means NotEnable.
 */
namespace ZarnGame;

public enum ECardFunctionalType
{
    NotEnable,
    Normal,
    OnlyForReplacement,
    ActiveOrPassiveSkill,
    Test,
    OnlyForShow,
}
