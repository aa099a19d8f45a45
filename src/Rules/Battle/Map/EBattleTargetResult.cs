/*
 * Gives the outcome of checking a slot as a target, with a separate negative number for each
 * reason to refuse. No member is 0, so an unset value is neither a success nor a named reason.
 */
namespace ZarnGame;

/// <summary>Why a slot cannot be a card's target; above 0 it can.</summary>
public enum EBattleTargetResult
{
    Success = 1,
    JustError = -2,
    NoAllyPlayerOnSlot = -5,
    NoEnemyPlayerOnSlot = -6,
    NoPlayerOnSlot = -7,
    NoSelfOnSlot = -8,
    NoSlotFitTheCor = -9,
    CardNotUsableOnSlot = -10,
    HasNPCOnSlot = -11,
    HasPlayerOnSlot = -12,
    HasNPCorPlayerOnSlot = -13,
    NoNPCOnSlot = -14,
    NoSundry = -15,
    NoWonder = -16,
    NotAllayWonder = -17,
    NotEnemyWonder = -18,
    NotLocalWonder = -19,
    NotLocalAllayWonder = -20,
    NotLocalEnemyWonder = -21,
    PlayerIsFreezed = -22,
}
