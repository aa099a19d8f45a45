/*
 * Creates an effect under a name and index, moves it to a slot and runs the sub-actions one after
 * another. In battle the action doesn't wait for the effect, while a preview also waits for its
 * strike. RemoveEffectOnSlotDAHandler needs the same name and index to destroy it.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Battle;

/// <summary>An effect that stays on a slot until an action removes it.</summary>
public class PutEffectOnSlotDAHandler : ClientDAHandlerBase<PutEffectOnSlotDA>
{
    protected override IEnumerator ExecuteDAInternal(PutEffectOnSlotDA action, ClientBattleControllerBase controller)
    {
        yield return null;
        Put(action, null);
        SequentiallyExecuteAllSubDA(() => FinishHandler(action));
    }

    protected override async Task<Task> ExecuteSimulationDAInternalAsync(CancellationToken ct, PutEffectOnSlotDA cmd, ClientBattleControllerBase controller)
    {
        if (ct.IsCancellationRequested) return Task.CompletedTask;
        var hasStarted = false;
        var effect = Put(cmd, _ => hasStarted = true);
        // Without a team the effect keeps its own colours.
        if (cmd.TeamType is { } team) await PreviewTint.Apply(effect, team);
        await SequentiallyExecuteAllSubDAAsync(ct);
        // The strike may have come during the sub-actions, and then this returns at once. Without
        // an effect it would never come, hence the check.
        if (effect != null) await Delay.Until(() => hasStarted, ct);
        return Task.CompletedTask;
    }

    private static SceneObject? Put(PutEffectOnSlotDA action, Action<int>? onStrike)
    {
        var effect = DisplayerHandler.Instance.CreateWalkingAnimationByNameAndIndex(action.effectName, onStrike, null, action.index);
        if (effect != null) effect.Transform.Position = BattleDisplayUtilities.getPositionByGridSlot(action.x, action.y);
        return effect;
    }
}
