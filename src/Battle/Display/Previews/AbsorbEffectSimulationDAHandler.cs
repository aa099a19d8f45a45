/*
 * Previews life flying from the given players to a board position. DrainFlight is awaited before
 * the action's parts start, so they follow the flight, and the outer task ends after both.
 */
namespace ZarnGame.Battle;

/// <summary>Life flies from players to a place of the board.</summary>
public class AbsorbEffectSimulationDAHandler : ClientDAHandlerBase<AbsorbEffectSimulationDA>
{
    protected override async Task<Task> ExecuteSimulationDAInternalAsync(
        CancellationToken ct, AbsorbEffectSimulationDA cmd, ClientBattleControllerBase controller)
    {
        if (ct.IsCancellationRequested) return Task.CompletedTask;
        await new DrainFlight(controller, cmd.FromPlayers, BattleDisplayUtilities.GetPositionOnBoard(new(cmd.TargetX, cmd.TargetY))).FlyAsync(ct);
        await SequentiallyExecuteAllSubDAAsync(ct);
        return Task.CompletedTask;
    }
}
