/*
 * ConcedePIAction records these as numbers, so existing values must stay fixed.
 */
namespace ZarnGame;

public enum EConcedeAction
{
    CancelConcede = 0,
    WantToConcede = 1,
    WantToLeave = 2,
}
