/*
 * Releases the camera as RollDiceDAHandler does, but shows no dice and finishes after a single
 * yield.
 */
using System.Collections;

namespace ZarnGame.Battle;

public class RollDiceDAHandler_Demo : ClientDAHandlerBase_Demo<RollDiceDA>
{
    protected override IEnumerator ExecuteDAInternal(RollDiceDA action, ClientBattleControllerBase controller)
    {
        RollDiceDAHandler.LetCameraGo(controller);
        yield return null;
        FinishHandler(action);
    }
}
