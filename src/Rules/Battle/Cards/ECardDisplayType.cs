/*
 * Kinds of card for display; NotDefine is 0, the default.
 */
namespace ZarnGame;

public enum ECardDisplayType
{
    NotDefine,
    Attack,
    Move,
    Dice,
    Skill,
}
