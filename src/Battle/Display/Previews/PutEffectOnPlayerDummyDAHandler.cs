/*
 * Attaches an effect to a player's dummy in a preview, tints it for the team and then runs the
 * action's parts.
 */
namespace ZarnGame.Battle;

/// <summary>An effect goes with a dummy until the preview ends.</summary>
public class PutEffectOnPlayerDummyDAHandler : ClientDAHandlerBase<PutEffectOnPlayerDummyDA>
{
    protected override async Task<Task> ExecuteSimulationDAInternalAsync(
        CancellationToken ct, PutEffectOnPlayerDummyDA cmd, ClientBattleControllerBase controller)
    {
        if (ct.IsCancellationRequested) return Task.CompletedTask;
        if (!cmd.IsCreated && PlayerCharDummyManager.Instance.TryGetPlayerChar(cmd.PlayerDummyGuid, out var dummy))
        {
            // Set before the await, so a replay doesn't add a second effect. When no dummy is
            // found it stays false and the next run tries again.
            cmd.IsCreated = true;
            await PreviewTint.Apply(PutEffectOnPlayerDAHandler.Put(cmd.EffectName, index: 0, dummy), cmd.TeamType);
        }
        await SequentiallyExecuteAllSubDAAsync(ct);
        return Task.CompletedTask;
    }
}
