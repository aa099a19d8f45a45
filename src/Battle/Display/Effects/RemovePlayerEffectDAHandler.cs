/*
 * Takes a named effect off a player through the manager that AddPlayerEffectDAHandler uses, and
 * finishes at once.
 */
using System.Collections;

namespace ZarnGame.Battle;

public class RemovePlayerEffectDAHandler : ClientDAHandlerBase<RemovePlayerEffectDA>
{
    protected override IEnumerator ExecuteDAInternal(RemovePlayerEffectDA action, ClientBattleControllerBase controller)
    {
        DisplayerHandler.Instance.playerEffectManager.RemoveEffect(action.PlayerIndex, action.effectName);
        FinishHandler(action);
        yield break;
    }
}
