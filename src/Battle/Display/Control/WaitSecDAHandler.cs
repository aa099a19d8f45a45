/*
 * Keeps its action open for waitSec seconds and does nothing else, which delays what follows.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Battle;

public class WaitSecDAHandler : ClientDAHandlerBase<WaitSecDA>
{
    protected override IEnumerator ExecuteDAInternal(WaitSecDA action, ClientBattleControllerBase controller)
    {
        yield return Wait.Seconds(action.waitSec);
        FinishHandler(action);
    }
}
