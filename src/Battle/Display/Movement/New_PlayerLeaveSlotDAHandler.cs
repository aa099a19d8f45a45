using System.Collections;

namespace ZarnGame.Battle;

/// <summary>A player leaves a slot; what the slot does about it follows in the action's parts.</summary>
public class New_PlayerLeaveSlotDAHandler : ClientDAHandlerBase<New_PlayerLeaveSlotDA>
{
    protected override IEnumerator ExecuteDAInternal(New_PlayerLeaveSlotDA action, ClientBattleControllerBase controller)
    {
        yield return null;
        SequentiallyExecuteAllSubDA(() => FinishHandler(action));
    }

    protected override async Task<Task> ExecuteSimulationDAInternalAsync(
        CancellationToken ct, New_PlayerLeaveSlotDA cmd, ClientBattleControllerBase controller)
    {
        if (!ct.IsCancellationRequested) await SequentiallyExecuteAllSubDAAsync(ct);
        return Task.CompletedTask;
    }
}
