/*
 * Shows an animated creature on the caster's slot, turned the way the caster faces. Live play runs
 * ExecuteDAInternal, which finishes the action in the callback of its sub-actions; a simulation
 * runs the async twin, which awaits them and applies PreviewTint to the creature. Both share Place
 * and DirectionOf, and both go on with the sub-actions when there is no creature.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Battle;

/// <summary>A creature or a vehicle appears where a player stands; later actions move it on and take it away.</summary>
public class ZephineActiveSkillDAHandler : ClientDAHandlerBase<ZephineActiveSkillDA>
{
    protected override IEnumerator ExecuteDAInternal(ZephineActiveSkillDA action, ClientBattleControllerBase controller)
    {
        yield return null;
        if (Place(action, controller) is { } creature && creature.GetComponent<RigCaster>() is { } caster)
            caster.SetRotationForInit(DirectionOf(action, controller));
        SequentiallyExecuteAllSubDA(() => FinishHandler(action));
    }

    protected override async Task<Task> ExecuteSimulationDAInternalAsync(
        CancellationToken ct, ZephineActiveSkillDA cmd, ClientBattleControllerBase controller)
    {
        // Checked once, before anything is placed; after that the token only reaches the
        // sub-actions.
        if (ct.IsCancellationRequested) return Task.CompletedTask;
        if (Place(cmd, controller) is { } creature)
        {
            if (creature.GetComponent<RigCaster>() is { } caster) caster.SetRotation(DirectionOf(cmd, controller));
            await PreviewTint.Apply(creature);
        }
        await SequentiallyExecuteAllSubDAAsync(ct);
        return Task.CompletedTask;
    }

    /// <returns>null if there is no such creature.</returns>
    private static SceneObject? Place(ZephineActiveSkillDA action, ClientBattleControllerBase controller)
    {
        var creature = DisplayerHandler.Instance.CreateWalkingAnimationByNameAndIndex(action.animationName, null, null, action.index);
        // A caster without a slot leaves the creature where it was created; it is still returned
        // and turned.
        if (creature != null && controller.runtimeModel.players[action.casterIndex].currentSlot is { } slot)
            creature.Transform.Position = BattleDisplayUtilities.getPositionByGridSlot(slot.x, slot.y);
        return creature;
    }

    private static EDirection DirectionOf(ZephineActiveSkillDA action, ClientBattleControllerBase controller) =>
        controller.runtimeModel.players[action.casterIndex].currentDirection;
}
