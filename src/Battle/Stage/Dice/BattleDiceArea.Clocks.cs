/*
 * Gives a limited turn's seconds to the timer of the side whose turn it is and 0 to the other,
 * which hides and stops that one.
 */
using Engine;

namespace ZarnGame.Battle;

// The time that is left.
public partial class BattleDiceArea
{
    [Part] public TurnTimerObject selfTimer = null!;
    [Part] public TurnTimerObject enemyTimer = null!;

    /// <param name="turnTime">Seconds; <c>int.MaxValue</c> means no limit.</param>
    public void SetTimerRelated(bool isSelf, float turnTime)
    {
        // Compared as floats: int.MaxValue rounds to 2147483648 on both sides, so it still
        // matches.
        if (turnTime >= int.MaxValue) Set(selfTimer, 0);
        else
        {
            Set(selfTimer, isSelf ? turnTime : 0);
            Set(enemyTimer, isSelf ? 0 : turnTime);
        }
    }

    private static void Set(TurnTimerObject timer, float turnTime)
    {
        timer.DisplayClock(turnTime > 0);
        if (turnTime > 0) timer.StartCountdown(turnTime);
        else timer.StopCountdown();
    }
}
