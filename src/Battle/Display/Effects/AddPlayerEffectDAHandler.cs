/*
 * Adds a named effect to a player through the effect manager. Without WithTrigger the action
 * finishes right away instead of waiting for the manager's callback.
 */
using System.Collections;

namespace ZarnGame.Battle;

public class AddPlayerEffectDAHandler : ClientDAHandlerBase<AddPlayerEffectDA>
{
    protected override IEnumerator ExecuteDAInternal(AddPlayerEffectDA action, ClientBattleControllerBase controller)
    {
        DisplayerHandler.Instance.playerEffectManager.AddEffect(action.PlayerIndex, action.effectName, null, () => FinishHandler(action));
        if (!action.WithTrigger) FinishHandler(action);
        yield break;
    }
}
