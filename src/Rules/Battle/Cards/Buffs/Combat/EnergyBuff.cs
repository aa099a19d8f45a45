/*
 * Counts down at turn start, so it uses the base constructor that takes a rule and must set
 * roundCount itself.
 */
namespace ZarnGame;

public class EnergyBuff : AttackandDefenseBuff
{
    public EnergyBuff(int round, float ATK_value, float DEF_value, EBuffType buffType, int casterIndex, EBuffUtilityType utilityType)
        : base(EBuffSustainRule.TurnStart, ATK_value, DEF_value, buffType, casterIndex, EBuffUtilityType.Positive) => roundCount = round;

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) => RowText(ATK_value, DEF_value);
}
