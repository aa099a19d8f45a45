namespace ZarnGame;

/// <summary>What a strong card costs: its holder deals less and wards off less.</summary>
public class ExhaustBuff : AttackandDefenseBuff
{
    public ExhaustBuff(int round, float ATK_value, float DEF_value, EBuffType buffType, int casterIndex, EBuffUtilityType utilityType)
        : base(EBuffSustainRule.TurnStart, -ATK_value, -DEF_value, buffType, casterIndex, EBuffUtilityType.Negative) => roundCount = round;

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) => RowText(ATK_value, DEF_value);
}
