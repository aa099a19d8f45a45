/*
 * Orders the results from worst to best, with Lose as the default value.
 */
namespace ZarnGame;

public enum EBattleResult
{
    Lose = 0,
    Tie = 1,
    Win = 2,
}
