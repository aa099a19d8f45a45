/*
 * Moves an effect, kept among the walking animations, from one slot to another without turning it
 * or changing its layer. Mover finds it by effectName and index and returns the function that
 * places it; SlotStep drives this through Run in a battle and RunAsync in a preview.
 */
using System.Collections;

namespace ZarnGame.Battle;

/// <summary>An effect goes on by a slot.</summary>
public class EffectMoveOneStepDAHandler : ClientDAHandlerBase<EffectMoveOneStepDA>
{
    private const float MOVE_TIME_FOR_ONE_SLOT = 0.15f;

    protected override IEnumerator ExecuteDAInternal(EffectMoveOneStepDA action, ClientBattleControllerBase controller)
    {
        // A missing effect costs one yield and is then reported, so a sequence of steps goes on.
        if (Mover(action) is { } move) yield return SlotStep.Run(MOVE_TIME_FOR_ONE_SLOT, move);
        else yield return null;
        FinishHandler(action);
    }

    protected override async Task<Task> ExecuteSimulationDAInternalAsync(
        CancellationToken ct, EffectMoveOneStepDA cmd, ClientBattleControllerBase controller)
    {
        // A token cancelled beforehand skips even the lookup. The completed task returned
        // afterwards tells the caller that nothing is still running.
        if (!ct.IsCancellationRequested && Mover(cmd) is { } move) await SlotStep.RunAsync(MOVE_TIME_FOR_ONE_SLOT, move, ct);
        return Task.CompletedTask;
    }

    /// <returns>null if there is nothing to move.</returns>
    private static Action<float>? Mover(EffectMoveOneStepDA action)
    {
        if (DisplayerHandler.Instance.GetWalkingAnimationByNameAndIndex(action.effectName, action.index) is not { } effect) return null;
        var way = new SlotStep(action.startX, action.startY, action.endX, action.endY);
        return share => effect.Transform.Position = way.At(share);
    }
}
