/*
 * Creates an effect under a name and index, attaches it to the player's token and then runs the
 * sub-actions one after another. Battle and preview share Put; the preview also tints the effect
 * before its sub-actions start. Neither waits for the effect itself, which stays after the action
 * is over.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Battle;

/// <summary>An effect that goes along with a player until an action removes it.</summary>
public class PutEffectOnPlayerDAHandler : ClientDAHandlerBase<PutEffectOnPlayerDA>
{
    protected override IEnumerator ExecuteDAInternal(PutEffectOnPlayerDA action, ClientBattleControllerBase controller)
    {
        yield return null;
        Put(action, controller);
        SequentiallyExecuteAllSubDA(() => FinishHandler(action));
    }

    protected override async Task<Task> ExecuteSimulationDAInternalAsync(CancellationToken ct, PutEffectOnPlayerDA cmd, ClientBattleControllerBase controller)
    {
        if (ct.IsCancellationRequested) return Task.CompletedTask;
        await PreviewTint.Apply(Put(cmd, controller));
        await SequentiallyExecuteAllSubDAAsync(ct);
        return Task.CompletedTask;
    }

    private SceneObject? Put(PutEffectOnPlayerDA action, ClientBattleControllerBase controller) =>
        Put(action.effectName, action.index, controller.FindCharacter(action.playerIndex, this));

    /// <summary>
    /// Needs no action, only the character. The effect is placed at the token and then made a child
    /// of headPos, so it moves along. Returns null if no effect could be created.
    /// </summary>
    internal static SceneObject? Put(string effectName, int index, BattleCharacter character)
    {
        if (DisplayerHandler.Instance.CreateWalkingAnimationByNameAndIndex(effectName, null, null, index) is not { } effect) return null;
        effect.Transform.Position = character.Transform.Position;
        effect.Transform.SetParent(character.headPos);
        return effect;
    }
}
