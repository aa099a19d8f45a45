/*
 * Changes the percentages on damage records: BuffAttack adds param1 to the attack and BuffDefense
 * takes param2 from the defence.
 */
namespace ZarnGame;

/// <summary>More attack for less defence.</summary>
public class SamuraiDorin_PassiveBuff(CardLevelExcelEntity levelRow) : CharacterPassiveBuffBase(levelRow)
{
    private readonly int Atk_Plus_Value = (int)levelRow.param1;
    /// <summary>
    /// Kept as a positive number and subtracted later: 20 turns a defence of 100 into 80 and is
    /// shown as -20.
    /// </summary>
    private readonly int Def_Minus_Value = (int)levelRow.param2;

    public override void BuffAttack(DamageData damage, PlayerBase player) => damage.attackPercentage += Atk_Plus_Value;

    public override void BuffDefense(DamageData damage, PlayerBase player) => damage.defencePercentage -= Def_Minus_Value;

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) => RowText($"+{Atk_Plus_Value}", $"-{Def_Minus_Value}");
}
