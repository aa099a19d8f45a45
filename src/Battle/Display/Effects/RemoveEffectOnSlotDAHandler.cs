/*
 * Destroys the effect that was created under the same name and index. Battle finishes after one
 * yield, while a preview leaves the rest to the base class.
 */
using System.Collections;

namespace ZarnGame.Battle;

/// <summary>Previews remove what they put, also when they are cancelled.</summary>
public class RemoveEffectOnSlotDAHandler : ClientDAHandlerBase<RemoveEffectOnSlotDA>
{
    protected override IEnumerator ExecuteDAInternal(RemoveEffectOnSlotDA action, ClientBattleControllerBase controller)
    {
        DisplayerHandler.Instance.DestroyWalkingAnimationByNameAndIndex(action.effectName, action.index);
        yield return null;
        FinishHandler(action);
    }

    protected override Task<Task> ExecuteSimulationDAInternalAsync(CancellationToken ct, RemoveEffectOnSlotDA cmd, ClientBattleControllerBase controller)
    {
        // Comes before any look at the token: returning early on cancellation would leave the
        // effect on the slot.
        DisplayerHandler.Instance.DestroyWalkingAnimationByNameAndIndex(cmd.effectName, cmd.index);
        return base.ExecuteSimulationDAInternalAsync(ct, cmd, controller);
    }
}
