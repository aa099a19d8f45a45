/*
 * Tells which choice a BattleStartRuleExcelEntity offers; it is serialised there as a number
 * counted from 0, so inserting a member shifts stored values.
 */
namespace ZarnGame;

public enum EBattleStartRuleType
{
    None,
    BlessSelection,
}
