namespace ZarnGame;

/// <summary>What a chest on the board gives: more attack for the rest of the battle.</summary>
public class ChestAttackBuff(float ATK_value, int casterIndex)
    : AttackandDefenseBuff(EBuffSustainRule.Infinity, ATK_value, 0, EBuffType.ChestBuff, casterIndex, EBuffUtilityType.Chest)
{
    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) => RowText(ATK_value);
}
