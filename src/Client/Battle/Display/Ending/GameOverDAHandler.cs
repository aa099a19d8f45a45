/*
 * Refreshes the inputs for the end of the battle, then sets the finish time before it hands the
 * action to the controller's GameOver.
 */
using System.Collections;

namespace ZarnGame;

public class GameOverDAHandler : ClientDAHandlerBase<GameOverDA>
{
    protected override IEnumerator ExecuteDAInternal(GameOverDA action, ClientBattleControllerBase controller)
    {
        controller.RefreshInputs(EUIType.GameOver);
        yield return null;
        controller.finishTime = TimeControl.GetNowTime();
        controller.GameOver(action);
        FinishHandler(action);
    }
}
