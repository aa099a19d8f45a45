/*
 * Brings a player's token to rest on a slot through SlotArrival, lights the slot and only then
 * runs the action's parts. While ACTIVE_NEW_STAY_AT_SLOT is off, live play just finishes the
 * action and the preview does nothing.
 */
using System.Collections;

namespace ZarnGame.Battle;

/// <summary>A card or a skill has put a player on a slot; what the slot does follows in the action's parts.</summary>
public class New_PlayerStayAtSlotDAHandler : ClientDAHandlerBase<New_PlayerStayAtSlotDA>
{
    protected override IEnumerator ExecuteDAInternal(New_PlayerStayAtSlotDA action, ClientBattleControllerBase controller)
    {
        if (GameDefinitions.Instance.ACTIVE_NEW_STAY_AT_SLOT)
        {
            var arrival = new SlotArrival(controller, action.playerIndex, action.mapSlot);
            yield return arrival.Rest();
            arrival.LightUp(() => SequentiallyExecuteAllSubDA(() => FinishHandler(action)));
        }
        else FinishHandler(action);
    }

    protected override async Task<Task> ExecuteSimulationDAInternalAsync(
        CancellationToken ct, New_PlayerStayAtSlotDA cmd, ClientBattleControllerBase controller)
    {
        if (ct.IsCancellationRequested || !GameDefinitions.Instance.ACTIVE_NEW_STAY_AT_SLOT) return Task.CompletedTask;
        var arrival = new SlotArrival(controller, cmd.playerIndex, cmd.mapSlot);
        await arrival.RestAsync(ct);
        var lit = new TaskCompletionSource();
        arrival.LightUp(lit.SetResult);
        // With a light still on, the outer task ends here and the caller gets light and parts as
        // the inner task. Without one, LightUp has already called back, so the parts are awaited
        // first.
        if (!lit.Task.IsCompleted) return ShowParts();
        await ShowParts();
        return Task.CompletedTask;

        async Task ShowParts()
        {
            // Cancelling during the light throws here, so the parts don't start.
            await lit.Task.WaitAsync(ct);
            await SequentiallyExecuteAllSubDAAsync(ct);
        }
    }
}
