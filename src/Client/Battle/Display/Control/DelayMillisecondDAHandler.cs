/*
 * Overrides only the simulated run, which waits there unless it is cancelled already.
 */
using Engine;

namespace ZarnGame;

/// <summary>A pause in previews; battles don't wait.</summary>
public class DelayMillisecondDAHandler : ClientDAHandlerBase<DelayMillisecondDA>
{
    protected override async Task<Task> ExecuteSimulationDAInternalAsync(CancellationToken ct, DelayMillisecondDA cmd, ClientBattleControllerBase controller)
    {
        // Milliseconds become seconds with their fraction kept: 250 gives 0.25.
        if (!ct.IsCancellationRequested) await Delay.Seconds(cmd.Millisecond / 1000.0, ct);
        return Task.CompletedTask;
    }
}
