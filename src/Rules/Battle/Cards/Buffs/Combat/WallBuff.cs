namespace ZarnGame;

/// <summary>Ends at its holder's turn start, so that it covers as many turns of the others as its card says.</summary>
public class WallBuff : AttackandDefenseBuff
{
    public WallBuff(int round, float DEF_value, EBuffType buffType, int casterIndex)
        : base(EBuffSustainRule.EnemyTurnEnd, 0, DEF_value, buffType, casterIndex, EBuffUtilityType.Positive) => roundCount = round;

    public int Height => (int)DEF_value;

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) => RowText(DEF_value);
}
