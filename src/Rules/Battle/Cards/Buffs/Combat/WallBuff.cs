namespace ZarnGame;

public class WallBuff : AttackandDefenseBuff
{
    public WallBuff(int round, float DEF_value, EBuffType buffType, int casterIndex)
        : base(round, 0, DEF_value, buffType, casterIndex, EBuffUtilityType.Positive) { }

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) => RowText(DEF_value);
}
