/*
 * Hands one fixed mana value to ManaAdjustBuffBase and keeps a copy to fill into the description.
 */
namespace ZarnGame;

public class FixedManaGainBuff(int fixValue) : ManaAdjustBuffBase(fixValue)
{
    public readonly int fixValue = fixValue;

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) =>
        string.Format(base.GetRealDesc(player, dataModel), fixValue);
}
