namespace ZarnGame;

/// <summary>Defends its holder for as many turns of enemies as its card says.</summary>
public class WallBuff : AttackandDefenseBuff
{
    public WallBuff(int round, float DEF_value, EBuffType buffType, int casterIndex)
        : base(EBuffSustainRule.EnemyTurnEnd, 0, DEF_value, buffType, casterIndex, EBuffUtilityType.Positive) => roundCount = round;

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) => RowText(DEF_value);
}
