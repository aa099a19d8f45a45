/*
 * Changes mana linearly by round: base 2 and offset 1 give 2 in round 1 and 4 in round 3.
 */
namespace ZarnGame;

public class DynamicManaBuff(int baseValue, int offsetValue) : ManaAdjustBuffBase(baseValue, offsetValue)
{
    public readonly int baseValue = baseValue;
    public readonly int offsetValue = offsetValue;

    /// <summary>
    /// Without a model it looks up round 0, which the table lacks, so the current change reads as
    /// 0.
    /// </summary>
    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) => RowText(
        Signed(manaAdjustTable.GetValueOrDefault(dataModel?.turnCount ?? 0)),
        Signed(manaAdjustTable.GetValueOrDefault(1)), Signed(offsetValue));
}
