/*
 * Computes a turn's length as a fixed basic time plus whatever the player's reserve can lend. The
 * running reserve lives in the player's turnTimeData, not here, so one instance can serve several
 * players. Compute also writes that reserve back: call it once per turn, before the previous
 * turn's figures are cleared.
 */
namespace ZarnGame;

/// <summary>A basic time and a reserve, which playing cards refills.</summary>
public class BattleSetting_ZorrinMode : BattleSetting_TurnTimeBase
{
    public readonly float basicTurnTime;
    public readonly float startReservedTime;
    public readonly float reservedTimeFromPlayCard;
    public readonly float maxReservedTime;

    public BattleSetting_ZorrinMode(BattleSetting_TurnTimeSetting setting)
    {
        basicTurnTime = setting.basicTurnTime;
        setting.getInputParam(0, 40, out startReservedTime);
        setting.getInputParam(1, 5, out reservedTimeFromPlayCard);
        setting.getInputParam(2, 40, out maxReservedTime);
    }

    public override float Compute(PlayerBase player)
    {
        var data = player.turnTimeData;
        var reserve = data.GetValue(EType_PlayerBase_TurnTimeData.ReservedTime_Total);
        if (data.GetValue(EType_PlayerBase_TurnTimeData.TurnCount_Total) == 0) reserve += startReservedTime;

        // With basic 20, maximum 40, 5 per card and a reserve of 40, a turn of 35 costs 15 and
        // leaves 25; four cards raise it to 45, which is stored, while the turn gets 20 + 40 = 60.
        var timeTaken = data.GetValue(EType_PlayerBase_TurnTimeData.TurnTime_prevTurn)
            - data.GetValue(EType_PlayerBase_TurnTimeData.RemainTime_PrevTurn);
        // The clamp at 0 means that a turn shorter than the basic time adds nothing to the
        // reserve.
        reserve -= Usable(timeTaken - basicTurnTime);
        reserve += reservedTimeFromPlayCard * data.GetValue(EType_PlayerBase_TurnTimeData.PlayCard_Prev);
        // The reserve may grow beyond what a single turn can use.
        data.SetValue(EType_PlayerBase_TurnTimeData.ReservedTime_Total, reserve);
        return basicTurnTime + Usable(reserve);
    }

    private float Usable(float seconds) => MathExtension.MiddleOfThree(0, seconds, maxReservedTime);
}
