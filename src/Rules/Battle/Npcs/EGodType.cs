/*
 * Kinds of god, whose sign matters: GodNPCBase.Possess plays the good event for values above zero
 * and the bad one otherwise.
 */
namespace ZarnGame;

public enum EGodType
{
    /// <summary>
    /// GetMLState adds 25 to these values, so the training ids run from 18 here to 33 for
    /// GuardianAngel.
    /// </summary>
    DemonV3 = -7,
    DemonV2 = -6,
    DemonPlus = -5,
    SuperDemon = -4,
    Poor = -3,
    Weak = -2,
    Demon = -1,
    Angel = 1,
    Wealth = 2,
    Fortune = 3,
    Fairy = 4,
    Valkyrie = 5,
    AngelPlus = 6,
    Lost = 7,
    GuardianAngel = 8,
}
