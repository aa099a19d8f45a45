/*
 * Builds a demo's board through BoardBuilder, with slots that get their full data at once, and
 * sets no intro arena.
 */
using System.Collections;

namespace ZarnGame.Battle;

public class InitMapDAHandler_Demo : ClientDAHandlerBase_Demo<InitMapDA>
{
    protected override IEnumerator ExecuteDAInternal(InitMapDA action, ClientBattleControllerBase controller)
    {
        yield return BoardBuilder.Build(controller, action, static (view, slot) => view.SetData(slot, null, false));
        FinishHandler(action);
    }
}
