/*
 * Qualifies the main start rule in BattleStartRuleExcelEntity; its implicit numbers are serialised
 * too, so the order must stay.
 */
namespace ZarnGame;

public enum EBattleStartSecondRuleType
{
    Basic,
    DuplicateForPlayers,
}
