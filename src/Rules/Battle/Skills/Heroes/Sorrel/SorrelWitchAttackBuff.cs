/*
 * Behaves just like SorrelAttackBuff but has its own type; Sorrel_Witch_ChCard gives it to allies.
 */
namespace ZarnGame;

public class SorrelWitchAttackBuff(
    int round, float ATK_value, EBuffType buffType, int casterIndex, EBuffUtilityType utilityType, string buffName)
    : SorrelAttackBuff(round, ATK_value, buffType, casterIndex, utilityType, buffName);
