using Engine;

namespace ZarnGame.Battle;

// Previews show what a card would do before it is played, on a model of their own.
public partial class ClientDAHandlerBase<T>
{
    public override async Task<Task> ExecuteSimulationDAAsync(CancellationToken ct, DisplayActionBase cmd, BattleController controller)
    {
        try
        {
            Take(cmd, controller);
            return await ExecuteSimulationDAInternalAsync(ct, currentAction, displayController);
        }
        catch (OperationCanceledException)
        {
            return Task.CompletedTask;
        }
        catch (Exception fault)
        {
            Log.Error($"The preview of {cmd} failed", fault);
            return Task.CompletedTask;
        }
    }

    /// <summary>The outer task ends when the next action may begin, the inner one with this action's own show.</summary>
    protected virtual Task<Task> ExecuteSimulationDAInternalAsync(CancellationToken ct, T cmd, ClientBattleControllerBase controller) =>
        Task.FromResult(Task.CompletedTask);

    protected Task ExecuteAllSubDAAsync(CancellationToken ct) => SequentiallyExecuteAllSubDAAsync(ct);

    protected async Task SequentiallyExecuteAllSubDAAsync(CancellationToken ct)
    {
        foreach (var sub in currentAction.subActions.ToArray())
            if (controller.handlerTable.TryGetValue(sub.GetType(), out var handler)) await handler.Clone().ExecuteSimulationDAAsync(ct, sub, controller);
    }
}
