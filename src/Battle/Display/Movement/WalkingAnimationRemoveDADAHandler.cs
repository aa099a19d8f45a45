/*
 * Destroys the walking animation that the action names by name and index. Live play finishes the
 * action one frame later; a preview returns tasks that are already complete.
 */
using System.Collections;

namespace ZarnGame.Battle;

/// <summary>The walk of a vehicle or a creature is over.</summary>
public class WalkingAnimationRemoveDADAHandler : ClientDAHandlerBase<WalkingAnimationRemoveDA>
{
    protected override IEnumerator ExecuteDAInternal(WalkingAnimationRemoveDA action, ClientBattleControllerBase controller)
    {
        Remove(action);
        yield return null;
        FinishHandler(action);
    }

    /// <summary>
    /// The token isn't checked, so a cancelled preview that gets here still removes its animation.
    /// </summary>
    protected override Task<Task> ExecuteSimulationDAInternalAsync(
        CancellationToken ct, WalkingAnimationRemoveDA cmd, ClientBattleControllerBase controller)
    {
        Remove(cmd);
        return Task.FromResult(Task.CompletedTask);
    }

    private static void Remove(WalkingAnimationRemoveDA action) =>
        DisplayerHandler.Instance.DestroyWalkingAnimationByNameAndIndex(action.animationName, action.index);
}
