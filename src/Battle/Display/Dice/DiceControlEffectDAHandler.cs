/*
 * Asks the display for the receiver's position and sends the thrown number there. The flight's
 * callback finishes the action; if no flight could be created, it finishes at once, since no
 * callback would come.
 */
using System.Collections;
using System.Numerics;

namespace ZarnGame.Battle;

/// <summary>The thrown number flies to the player for whom it counts.</summary>
public class DiceControlEffectDAHandler : ClientDAHandlerBase<DiceControlEffectDA>
{
    protected override IEnumerator ExecuteDAInternal(DiceControlEffectDA action, ClientBattleControllerBase controller)
    {
        var stage = DisplayerHandler.Instance;
        stage.GetTargetPos(action.receiverIndex, EWordType.DiceControl, out var target);
        var flight = stage.CreateConvergenceEffectBattleUIToUI(action.diceNum, Vector3.Zero, target, EWordType.DiceControl, () => FinishHandler(action));
        if (flight != null)
        {
            flight.flyTime = 0.5f;
            flight.curveStartToEnd = stage.curveLinear;
            flight.curveFlyingXRatio = stage.curveFast;
        }
        else FinishHandler(action);
        // Nothing is yielded before this, so the flight starts in the coroutine's first step.
        yield break;
    }
}
