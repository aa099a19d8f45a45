namespace ZarnGame;

/// <summary>Never carried: the player panel shows a player's total state with it.</summary>
public class ShowPlayerStateAttackandDefenseBuff : AttackandDefenseBuff
{
    public ShowPlayerStateAttackandDefenseBuff(float ATK_value, float DEF_value)
        : base(EBuffSustainRule.Infinity, ATK_value, DEF_value, EBuffType.Character, 0, EBuffUtilityType.Neutral) { }

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) => RowText(ATK_value, DEF_value);
}
