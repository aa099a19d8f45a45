/*
 * Updates a buff's count on the token and the info area, and finishes at once, without waiting a
 * frame.
 */
using System.Collections;

namespace ZarnGame.Battle;

public class BuffTurnCountDownDAHandler : ClientDAHandlerBase<BuffTurnCountDownDA>
{
    protected override IEnumerator ExecuteDAInternal(BuffTurnCountDownDA action, ClientBattleControllerBase controller)
    {
        controller.ShowBuffCount(action.playerIndex, action.buffId);
        controller.RefreshInputs(EUIType.Info);
        FinishHandler(action);
        yield break;
    }
}
