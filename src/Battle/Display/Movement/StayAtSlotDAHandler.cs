/*
 * Clears the step numbers, lets the token rest through SlotArrival and then finishes the action,
 * after the slot's light if one is due.
 */
using System.Collections;

namespace ZarnGame.Battle;

/// <summary>A player's walk ends on a slot.</summary>
public class StayAtSlotDAHandler : ClientDAHandlerBase<StayAtSlotDA>
{
    protected override IEnumerator ExecuteDAInternal(StayAtSlotDA action, ClientBattleControllerBase controller)
    {
        controller.DeleteStepNumbers();
        var arrival = new SlotArrival(controller, action.playerIndex, action.atSlot);
        yield return arrival.Rest();
        // The light needs both the player's ability to trigger the slot and the local display
        // setting.
        var triggers = controller.runtimeModel.players[action.playerIndex].GetAbleToTriggerGrid();
        if (triggers && ClientDataController.Instance.clientLocalData.showGridEffectAnim) arrival.LightUp(() => FinishHandler(action));
        else FinishHandler(action);
    }
}
