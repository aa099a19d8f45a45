/*
 * Lets the missile fall through the shared ShowFall and starts all sub-actions together on the
 * strike, without a camera shake.
 */
using System.Collections;

namespace ZarnGame.Battle;

public class Missile_GroupDAHandler_Demo : ClientDAHandlerBase_Demo<Missile_GroupDA>
{
    protected override IEnumerator ExecuteDAInternal(Missile_GroupDA action, ClientBattleControllerBase controller)
    {
        yield return null;
        Missile_GroupDAHandler.ShowFall(action, () => ExecuteAllSubDA(() => FinishHandler(action)));
    }
}
