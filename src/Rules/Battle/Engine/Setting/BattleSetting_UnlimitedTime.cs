/*
 * Answers 2^31 for any player, whatever their timing data, and refuses actions forced by the
 * server.
 */
namespace ZarnGame;

public class BattleSetting_UnlimitedTime : BattleSetting_TurnTimeBase
{
    public override float Compute(PlayerBase player) => 2147483648f;

    public override bool AllowServerForceAction() => false;
}
