/*
 * Shakes the camera and starts all sub-actions together; the last of them to finish reports the
 * action.
 */
using System.Collections;

namespace ZarnGame.Battle;

public class Bomb_GroupDAHandler : ClientDAHandlerBase<Bomb_GroupDA>
{
    protected override IEnumerator ExecuteDAInternal(Bomb_GroupDA action, ClientBattleControllerBase controller)
    {
        yield return null;
        GroupShake.Start();
        ExecuteAllSubDA(() => FinishHandler(action));
    }
}
