using Engine;

namespace ZarnGame.Battle;

// Shows over and over, without a sound, what a card would do, until it is used or not. The battle itself doesn't change.
public partial class ClientBattleControllerBase
{
    /// <summary>Previews run one after another, in the order in which they were asked for.</summary>
    private Task lastPreview = Task.CompletedTask;

    /// <param name="ct">Ends the preview: a last run takes away all that it had put on the stage.</param>
    public void SimulateDisplayActions(CancellationToken ct, List<DisplayActionBase> das)
    {
        lastPreview = Simulation(ct, das, lastPreview);
        lastPreview.Forget();
    }

    private async Task Simulation(CancellationToken ct, List<DisplayActionBase> das, Task before)
    {
        DisplayerHandler.SilenceTask();
        // A preview that has failed is logged by its own task, and must not block those after it.
        await before.ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing | ConfigureAwaitOptions.ContinueOnCapturedContext);
        using var end = CancellationTokenSource.CreateLinkedTokenSource(ct, Lifetime);
        while (!end.IsCancellationRequested)
        {
            await Run(end.Token, das);
            await Delay.NextFrame(CancellationToken.None);
        }
        if (!Lifetime.IsCancellationRequested) await Run(ct, das);
    }

    private async Task Run(CancellationToken ct, List<DisplayActionBase> das)
    {
        // Each run starts from the battle as it is: else the hits of all runs would add up.
        var model = new BattleModel(dataModel, EBattleModelType.Runtime) { modelState = EBattleModelState.Running };
        var shows = new List<Task>();
        foreach (var da in das) shows.Add(await SimulateDisplayAction(ct, model, da));
        await Task.WhenAll(shows);
    }

    /// <returns>The animation that continues when the next action begins.</returns>
    private async Task<Task> SimulateDisplayAction(CancellationToken ct, BattleModel model, DisplayActionBase da)
    {
        try
        {
            da.ExcuteOutside(model);
        }
        catch (Exception fault)
        {
            // What can't be done on the copy is still shown.
            Log.Info($"The preview of {da} has no effect: {fault.Message}");
        }
        return handlerTable.TryGetValue(da.GetType(), out var handler) ? await handler.Clone().ExecuteSimulationDAAsync(ct, da, this) : Task.CompletedTask;
    }
}
