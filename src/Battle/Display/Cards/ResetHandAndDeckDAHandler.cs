/*
 * Refreshes the hand as a whole, with no animation for single cards, and finishes a frame later.
 */
using System.Collections;

namespace ZarnGame.Battle;

public class ResetHandAndDeckDAHandler : ClientDAHandlerBase<ResetHandAndDeckDA>
{
    protected override IEnumerator ExecuteDAInternal(ResetHandAndDeckDA action, ClientBattleControllerBase controller)
    {
        controller.RefreshInputs(EUIType.Hand);
        yield return null;
        FinishHandler(action);
    }
}
