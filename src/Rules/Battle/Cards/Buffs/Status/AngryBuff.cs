/*
 * Changes its holder's attack and defence for some rounds through AttackandDefenseBuff; its
 * description is filled with attack first, then defence.
 */
namespace ZarnGame;

public class AngryBuff : AttackandDefenseBuff
{
    public AngryBuff(int round, float ATK_value, float DEF_value, EBuffType buffType, int casterIndex, EBuffUtilityType utilityType)
        : base(round, ATK_value, DEF_value, buffType, casterIndex, EBuffUtilityType.Positive) { }

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) => RowText(ATK_value, DEF_value);
}
