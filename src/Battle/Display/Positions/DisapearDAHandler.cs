/*
 * Shows a teleport effect and then deactivates the player's token, with one wait before the hiding
 * and one after it. ShowToPosDAHandler activates a token again.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Battle;

/// <summary>A player is carried away. A later action brings them back.</summary>
public class DisapearDAHandler : ClientDAHandlerBase<DisapearDA>
{
    protected override IEnumerator ExecuteDAInternal(DisapearDA action, ClientBattleControllerBase controller)
    {
        TeleportEffect.Show(action.nowX, action.nowY, action.specialEffName);
        yield return Wait.Seconds(action.beforeWaitTime);
        Hide(action, controller);
        yield return Wait.Seconds(action.afterWaitTime);
        FinishHandler(action);
    }

    /// <summary>Shows only the effect: the real token stays. Previews wait whole seconds.</summary>
    protected override async Task<Task> ExecuteSimulationDAInternalAsync(CancellationToken ct, DisapearDA cmd, ClientBattleControllerBase controller)
    {
        if (ct.IsCancellationRequested) return Task.CompletedTask;
        // This waits until the effect has started and is tinted; its end comes back as an inner
        // task, so it may outlast the waits below.
        var end = await PreviewEffect.Show(onEnd => TeleportEffect.Show(cmd.nowX, cmd.nowY, cmd.specialEffName, onEnd), ct);
        // Each time is cut to whole seconds before the sum: 1.7 and 1.6 give 2, and 0.9 gives no
        // wait.
        await Delay.Seconds((int)cmd.beforeWaitTime + (int)cmd.afterWaitTime, ct);
        return end;
    }

    private void Hide(DisapearDA action, ClientBattleControllerBase controller)
    {
        var character = controller.FindCharacter(action.playerIndex, this);
        // Turned while the object is still active, as a hidden one can lose its rotation.
        character.SetRotation(character.playerBaseData.currentDirection);
        character.Object.Active = false;
    }
}
