/*
 * Deactivates a player's dummy so that the next run can reuse it, or destroys it when the preview
 * is cancelled.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>A dummy hides between two runs of a preview, and goes with the last.</summary>
public class RemovePlayerCharacterDummyDAHandler : ClientDAHandlerBase<RemovePlayerCharacterDummyDA>
{
    protected override Task<Task> ExecuteSimulationDAInternalAsync(
        CancellationToken ct, RemovePlayerCharacterDummyDA cmd, ClientBattleControllerBase controller)
    {
        if (PlayerCharDummyManager.Instance.TryGetPlayerChar(cmd.PlayerDummyGuid, out var dummy))
        {
            // Cancellation is the signal to clean up here, so it must not lead to an early return.
            if (ct.IsCancellationRequested)
            {
                EngineObject.Destroy(dummy.Object);
                // Without this the manager would hand a destroyed dummy to the next preview.
                PlayerCharDummyManager.Instance.RemovePlayerChar(cmd.PlayerDummyGuid);
            }
            else dummy.Object.Active = false;
        }
        return Task.FromResult(Task.CompletedTask);
    }
}
