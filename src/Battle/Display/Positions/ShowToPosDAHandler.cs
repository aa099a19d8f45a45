using System.Collections;
using Engine;

namespace ZarnGame.Battle;

/// <summary>A player who was away appears on a slot.</summary>
public class ShowToPosDAHandler : ClientDAHandlerBase<ShowToPosDA>
{
    private const float Pause = 0.2f;

    protected override IEnumerator ExecuteDAInternal(ShowToPosDA action, ClientBattleControllerBase controller)
    {
        yield return Wait.Seconds(Pause);
        TeleportEffect.Show(action.x, action.y, action.specialEffName);
        var character = controller.FindCharacter(action.playerIndex, this);
        // First, as a hidden car would forget which way it is turned.
        character.Object.Active = true;
        character.SetRotation(character.playerBaseData.currentDirection);
        character.SetToZarnGamePosition(action.x, action.y);
        character.TakeHeldPose();
        FinishHandler(action);
    }

    /// <summary>Only the effect, in the colours of the player's side.</summary>
    protected override async Task<Task> ExecuteSimulationDAInternalAsync(CancellationToken ct, ShowToPosDA cmd, ClientBattleControllerBase controller)
    {
        if (ct.IsCancellationRequested) return Task.CompletedTask;
        cmd.IsPlayed = true;
        await Delay.Seconds(Pause, ct);
        await await PreviewEffect.Show(onEnd => TeleportEffect.Show(cmd.x, cmd.y, cmd.specialEffName, onEnd), ct);
        return Task.CompletedTask;
    }
}
