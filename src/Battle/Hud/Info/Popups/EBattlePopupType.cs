/*
 * Popup kinds, numbered from 1, so the default value names neither.
 */
namespace ZarnGame.Battle;

public enum EBattlePopupType
{
    Card = 1,
    Slot = 2,
}
