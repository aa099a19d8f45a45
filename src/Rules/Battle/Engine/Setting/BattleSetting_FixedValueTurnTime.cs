/*
 * Gives each player the same turn length, copied from the setting at construction.
 */
namespace ZarnGame;

public class BattleSetting_FixedValueTurnTime(BattleSetting_TurnTimeSetting setting) : BattleSetting_TurnTimeBase
{
    public readonly float fixValue = setting.basicTurnTime;

    public override float Compute(PlayerBase player) => fixValue;
}
