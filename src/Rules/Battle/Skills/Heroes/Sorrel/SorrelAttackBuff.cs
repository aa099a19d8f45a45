namespace ZarnGame;

/// <summary>Attack for some turns.</summary>
/// <param name="buffName">The skill that gave it.</param>
public class SorrelAttackBuff(
    int round, float ATK_value, EBuffType buffType, int casterIndex, EBuffUtilityType utilityType, string buffName)
    : AttackandDefenseBuff(round, ATK_value, DEF_value: 0, buffType, casterIndex, utilityType)
{
    public readonly string buffName = buffName;

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) => RowText(Signed(ATK_value), buffName);
}
