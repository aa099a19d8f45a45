/*
 * Previews damage in two places: a life change on the dummy, if wanted and present, and a hit for
 * the real player once the action's parts are done.
 */
namespace ZarnGame.Battle;

/// <summary>Shows a previewed hit on the receiver's dummy, and its coins on the receiver's real slot.</summary>
public class ReceiveDamageSimulationDAHandler : ClientDAHandlerBase<ReceiveDamageSimulationDA>
{
    protected override async Task<Task> ExecuteSimulationDAInternalAsync(
        CancellationToken ct, ReceiveDamageSimulationDA cmd, ClientBattleControllerBase controller)
    {
        if (ct.IsCancellationRequested) return Task.CompletedTask;

        // Only null falls back to Damage; a FinalDamage of 0 counts.
        var damage = cmd.FinalDamage ?? cmd.Damage;
        if (cmd.shouldShowAnimation && PlayerCharDummyManager.Instance.TryGetPlayerChar(cmd.DummyGuid, out var dummy))
            LifeChange.Show(LifeChange.Preview, dummy, damage);
        await ExecuteAllSubDAAsync(ct);
        // The caller gets the hit's end as the inner task.
        return await PreviewEffect.Show(onFinish => LifeChange.ShowHit(controller.runtimeModel.players[cmd.PlayerIndex], damage, onFinish), ct);
    }
}
