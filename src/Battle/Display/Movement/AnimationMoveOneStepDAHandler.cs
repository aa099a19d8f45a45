/*
 * Moves a walking animation, found by name and index, from one slot to another, both in a battle
 * and in a preview. Mover turns the figure and returns a function that places it for a given share
 * of the way; SlotStep drives that function, through Run in a battle and RunAsync in a preview. If
 * the figure doesn't exist, nothing moves and the action still ends.
 */
using System.Collections;

namespace ZarnGame.Battle;

/// <summary>A vehicle or a creature goes on by a slot, and may take a player along.</summary>
public class AnimationMoveOneStepDAHandler : ClientDAHandlerBase<AnimationMoveOneStepDA>
{
    private const float MOVE_TIME_FOR_ONE_SLOT = 0.2f;

    protected override IEnumerator ExecuteDAInternal(AnimationMoveOneStepDA action, ClientBattleControllerBase controller)
    {
        // If the player has no character, the passenger is null and the figure moves alone.
        if (Mover(action, controller, controller.GetCharacter(action.playerIndex)) is { } move) yield return SlotStep.Run(MOVE_TIME_FOR_ONE_SLOT, move);
        else yield return null;
        FinishHandler(action);
    }

    protected override async Task<Task> ExecuteSimulationDAInternalAsync(
        CancellationToken ct, AnimationMoveOneStepDA cmd, ClientBattleControllerBase controller)
    {
        // No passenger is passed, so a preview leaves the player's real token where it is.
        // Awaiting the step keeps the next sub-action from starting before this one is through.
        if (!ct.IsCancellationRequested && Mover(cmd, controller, passenger: null) is { } move) await SlotStep.RunAsync(MOVE_TIME_FOR_ONE_SLOT, move, ct);
        return Task.CompletedTask;
    }

    /// <returns>null if there is nothing to move.</returns>
    private static Action<float>? Mover(AnimationMoveOneStepDA action, ClientBattleControllerBase controller, BattleCharacter? passenger)
    {
        if (DisplayerHandler.Instance.GetWalkingAnimationByNameAndIndex(action.animationName, action.index) is not { } walking) return null;
        if (walking.GetComponent<RigCaster>() is { } caster)
        {
            caster.SetRotation(SlotStep.DirectionOf(controller, action.startX, action.startY, action.endX, action.endY));
            // The figure takes the end slot's layer before it sets off, not on arrival.
            caster.SetLayer(action.endX, action.endY, SortingLayerExtension.SORTINGORDER_EFFECT);
        }
        var way = new SlotStep(action.startX, action.startY, action.endX, action.endY);
        return share =>
        {
            walking.Transform.Position = way.At(share);
            // Copied after the figure has moved, so both share one position at each update.
            if (passenger != null) passenger.Transform.Position = walking.Transform.Position;
        };
    }
}
