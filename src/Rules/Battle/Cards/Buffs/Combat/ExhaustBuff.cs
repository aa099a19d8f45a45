namespace ZarnGame;

/// <summary>The price of a strong card: lowers its holder's attack and defence.</summary>
public class ExhaustBuff : AttackandDefenseBuff
{
    public ExhaustBuff(int round, float ATK_value, float DEF_value, EBuffType buffType, int casterIndex, EBuffUtilityType utilityType)
        : base(EBuffSustainRule.TurnStart, -ATK_value, -DEF_value, buffType, casterIndex, EBuffUtilityType.Negative) => roundCount = round;

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) => RowText(ATK_value, DEF_value);
}
