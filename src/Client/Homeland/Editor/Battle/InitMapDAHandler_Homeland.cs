/*
 * Builds the board of the battle behind the homeland editor, with SetSlotData filling the slots;
 * under any other connection type it does nothing but finish the action.
 */
using System.Collections;

namespace ZarnGame.Client;

public class InitMapDAHandler_Homeland : ClientDAHandlerBase_Homeland<InitMapDA>
{
    protected override IEnumerator ExecuteDAInternal(InitMapDA action, ClientBattleControllerBase controller)
    {
        if (controller.GetConnectionType() == EBattleConnectionType.HomelandEditor) yield return BoardBuilder.Build(controller, action, SetSlotData);
        FinishHandler(action);
    }

    private static void SetSlotData(MapSlotBehavior view, MapGridSlot slot) => view.SetData(slot, null, false);
}
