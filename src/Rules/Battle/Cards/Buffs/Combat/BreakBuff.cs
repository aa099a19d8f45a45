/*
 * Stores its positive DEF_value negated, so 20 becomes -20 and the inherited BuffDefense lowers
 * the defence percentage by 20.
 */
namespace ZarnGame;

/// <summary>Lowers its holder's defence.</summary>
public class BreakBuff : AttackandDefenseBuff
{
    public BreakBuff(int round, float DEF_value, EBuffType buffType, int casterIndex, EBuffUtilityType utilityType)
        : base(round, 0, -DEF_value, buffType, casterIndex, EBuffUtilityType.Negative) { }

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) => RowText(DEF_value);
}
