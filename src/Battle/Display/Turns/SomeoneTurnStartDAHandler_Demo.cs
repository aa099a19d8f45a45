/*
 * Starts a demo turn with the tokens alone: ShowTurnOf marks the player and returns their token,
 * or null, for PerformTurnStart. A short pause then finishes the action.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Battle;

public class SomeoneTurnStartDAHandler_Demo : ClientDAHandlerBase_Demo<SomeoneTurnStartDA>
{
    private const float Pause = 0.1f;

    protected override IEnumerator ExecuteDAInternal(SomeoneTurnStartDA action, ClientBattleControllerBase controller)
    {
        controller.PerformTurnStart(controller.ShowTurnOf(action.playerIndex));
        yield return Wait.Seconds(Pause);
        FinishHandler(action);
    }
}
