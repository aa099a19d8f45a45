/*
 * Plays one performance, chosen by its type, its trigger event or its slots, and calls onOver when
 * the battle may go on. Show does the work for both modes: battle passes FinishHandler as onOver,
 * while a preview tints the returned effect and waits for a flag. Inside it, OnSlot places an
 * effect on a slot and Await ties onOver to the strike or the end.
 */
using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>Something to see or hear that changes nothing: an effect, a sound, a character's reaction.</summary>
public class PerformanceDAHandler : ClientDAHandlerBase<PerformanceDA>
{
    protected override IEnumerator ExecuteDAInternal(PerformanceDA action, ClientBattleControllerBase controller)
    {
        Show(action, controller, isPreview: false, () => FinishHandler(action));
        yield break;
    }

    protected override async Task<Task> ExecuteSimulationDAInternalAsync(CancellationToken ct, PerformanceDA cmd, ClientBattleControllerBase controller)
    {
        if (ct.IsCancellationRequested) return Task.CompletedTask;
        var isOver = false;
        await PreviewTint.Apply(Show(cmd, controller, isPreview: true, () => isOver = true));
        // The flag may be set already, since Show calls onOver itself when there is nothing to
        // wait for.
        await Delay.Until(() => isOver, ct);
        return Task.CompletedTask;
    }

    /// <param name="isPreview">In a preview the effect always plays to its end.</param>
    /// <param name="onOver">Called when the next action may begin.</param>
    /// <returns>The effect, for previews to tint.</returns>
    private static SceneObject? Show(PerformanceDA action, ClientBattleControllerBase controller, bool isPreview, Action onOver)
    {
        var stage = DisplayerHandler.Instance;
        // These three types bring their own position and return here; any other type goes on to
        // the trigger event and the slots.
        switch (action.performanceType)
        {
            case EPerformanceType.Wonder:
                var site = BattleDisplayUtilities.GetPositionBesideTrack(new(action.pos_x, action.pos_y, action.pos_z));
                return Await(!isPreview, (strike, end) => stage.SetEffect(action.effectName, site, strike, end));
            case EPerformanceType.AbovePlayer:
                var place = controller.FindCharacter(action.casterIndex).headPos.Position + action.offsetForAboveHead;
                return Await(action.withTrigger, (strike, end) => stage.SetEffect(action.effectName, place, strike, end));
            case EPerformanceType.FixPosOnMap:
                return Await(action.withTrigger, (strike, end) => stage.SetEffectWithFixPos(action.effectName, strike, end));
        }

        // A trigger event comes first: if one is set, the slots and the caster are ignored.
        if (action.triggerEvent != TriggerEvent.NONE) stage.SetEffect(action.triggerEvent);
        else if (action.slots.Count == 0)
        {
            var caster = controller.FindCharacter(action.casterIndex);
            stage.PerformanceAll(caster.playerBaseData.info.playerDeck.CharacterCardId, caster, action.trigger, action.effectName);
        }
        else if (action.slots.Count == 1 ? isPreview || action.waitAnimFinish : action.withTrigger)
        {
            // Only the first slot's effect decides when the action is over. With three slots and
            // withTrigger in battle, its strike calls onOver, while the other two play without
            // callbacks.
            var shown = Await(!isPreview, (strike, end) => OnSlot(action.slots[0], strike, end, action.AddSortingOrder));
            foreach (var slot in action.slots.Skip(1)) OnSlot(slot, null, null, 0);
            return shown;
        }
        else foreach (var slot in action.slots) OnSlot(slot, null, null, action.slots.Count == 1 ? action.AddSortingOrder : 0);
        // Reached when the effects were only started, so the next action begins beside them; null
        // leaves a preview nothing to tint.
        onOver();
        return null;

        SceneObject? OnSlot(MapGridSlot slot, Action<int>? strike, Action? end, int order) =>
            stage.SetEffect(action.effectName, new Vector2(slot.x, slot.y), strike, end, order);

        // An effect that doesn't exist is over at once.
        SceneObject? Await(bool untilStrike, Func<Action<int>?, Action?, SceneObject?> show)
        {
            // Passes one callback and null for the other, so that strike and end of the same
            // effect can't both call onOver.
            var effect = untilStrike ? show(_ => onOver(), null) : show(null, onOver);
            if (effect == null) onOver();
            return effect;
        }
    }
}
