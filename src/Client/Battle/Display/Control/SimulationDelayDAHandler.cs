/*
 * Waits as long as the action says when it is run as part of a preview; a token that is already
 * cancelled skips the wait.
 */
using Engine;

namespace ZarnGame;

/// <summary>A pause in previews; battles don't wait.</summary>
public class SimulationDelayDAHandler : ClientDAHandlerBase<SimulationDelayDA>
{
    protected override async Task<Task> ExecuteSimulationDAInternalAsync(CancellationToken ct, SimulationDelayDA cmd, ClientBattleControllerBase controller)
    {
        // The divisor 1000.0 keeps fractions of a second: 250 becomes 0.25.
        if (!ct.IsCancellationRequested) await Delay.Seconds(cmd.Millisecond / 1000.0, ct);
        return Task.CompletedTask;
    }
}
