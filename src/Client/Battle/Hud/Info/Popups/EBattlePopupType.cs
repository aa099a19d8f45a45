/*
 * Starts at 1, so an unset value of 0 names neither kind.
 */
namespace ZarnGame.Client;

public enum EBattlePopupType
{
    Card = 1,
    Slot = 2,
}
