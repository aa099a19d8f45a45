/*
 * Both handlers wait only in a preview's simulation. The outer task lasts as long as the delay,
 * and the inner one it returns is already complete, so nothing is left to wait for.
 */
using Engine;

namespace ZarnGame.Battle;

// Delays that take time in previews only.

public class DelayMillisecondDAHandler : ClientDAHandlerBase<DelayMillisecondDA>
{
    protected override async Task<Task> ExecuteSimulationDAInternalAsync(CancellationToken ct, DelayMillisecondDA cmd, ClientBattleControllerBase controller)
    {
        // Dividing by 1000d keeps fractions: 250 gives 0.25 seconds, not 0.
        if (!ct.IsCancellationRequested) await Delay.Seconds(cmd.Millisecond / 1000d, ct);
        return Task.CompletedTask;
    }
}

public class SimulationDelayDAHandler : ClientDAHandlerBase<SimulationDelayDA>
{
    protected override async Task<Task> ExecuteSimulationDAInternalAsync(CancellationToken ct, SimulationDelayDA cmd, ClientBattleControllerBase controller)
    {
        if (!ct.IsCancellationRequested) await Delay.Seconds(cmd.Millisecond / 1000d, ct);
        return Task.CompletedTask;
    }
}
