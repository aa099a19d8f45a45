/*
 * Plays the effect of a trigger event on a slot. Show starts it for battle and preview alike and
 * reports its strike and its end through two callbacks; for TriggerEvent.NONE it returns null and
 * calls neither.
 */
using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>Smoke, an explosion or the like on a slot.</summary>
public class CreateSmokeDAHandler : ClientDAHandlerBase<CreateSmokeDA>
{
    protected override IEnumerator ExecuteDAInternal(CreateSmokeDA action, ClientBattleControllerBase controller)
    {
        yield return null;
        // A null from Show means that no callback will come, so the result is handed on to
        // FinishWithout.
        FinishWithout(Show(action, () => FinishHandler(action), () => FinishHandler(action)));
    }

    protected override async Task<Task> ExecuteSimulationDAInternalAsync(CancellationToken ct, CreateSmokeDA cmd, ClientBattleControllerBase controller)
    {
        if (ct.IsCancellationRequested) return Task.CompletedTask;
        var hasStarted = false;
        var end = await PreviewEffect.Show(onEnd => Show(cmd, () => hasStarted = true, onEnd), ct);
        while (!hasStarted && !end.IsCompleted) await Delay.NextFrame();
        // Reached at the strike, or at the end for an effect without one; the task handed back
        // still stands for the end.
        return end;
    }

    /// <param name="onStrike">Called only if the battle may continue at the effect's strike.</param>
    private static SceneObject? Show(CreateSmokeDA action, Action onStrike, Action onEnd) => action.triggerEvent == TriggerEvent.NONE
        ? null
        : DisplayerHandler.Instance.SetEffect(action.triggerEvent, new Vector2(action.x, action.y), action.triggerInMiddle ? _ => onStrike() : null, onEnd);
}
