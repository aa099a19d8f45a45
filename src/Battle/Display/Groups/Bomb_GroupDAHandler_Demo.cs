/*
 * Starts all sub-actions together, with no camera shake, in battles whose controller uses the Demo
 * family.
 */
using System.Collections;

namespace ZarnGame.Battle;

public class Bomb_GroupDAHandler_Demo : ClientDAHandlerBase_Demo<Bomb_GroupDA>
{
    protected override IEnumerator ExecuteDAInternal(Bomb_GroupDA action, ClientBattleControllerBase controller)
    {
        ExecuteAllSubDA(() => FinishHandler(action));
        yield break;
    }
}
