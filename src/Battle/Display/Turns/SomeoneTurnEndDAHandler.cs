/*
 * Ends a turn on the display: forgets the played card, refreshes the inputs and finishes after a
 * short pause.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Battle;

public class SomeoneTurnEndDAHandler : ClientDAHandlerBase<SomeoneTurnEndDA>
{
    private const float Pause = 0.3f;

    protected override IEnumerator ExecuteDAInternal(SomeoneTurnEndDA action, ClientBattleControllerBase controller)
    {
        DisplayerHandler.Instance.PlayedCardId = null;
        controller.RefreshInputs(EUIType.EndTurn);
        // Sent before the pause, so the pause doesn't delay the server.
        if (controller.IS_SYNCING) controller.SendAck(EAckType.EndTurn);
        yield return null;
        yield return Wait.Seconds(Pause);
        FinishHandler(action);
    }
}
