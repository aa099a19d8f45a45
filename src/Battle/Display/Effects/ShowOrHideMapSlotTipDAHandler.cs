/*
 * Opens or closes the popup with a slot's icon and name. Hiding always works, but showing needs
 * the player's setting, a battle that isn't only watched, and a known slot.
 */
using System.Collections;

namespace ZarnGame.Battle;

/// <summary>Names what a slot does while it does it.</summary>
public class ShowOrHideMapSlotTipDAHandler : ClientDAHandlerBase<ShowOrHideMapSlotTipDA>
{
    protected override IEnumerator ExecuteDAInternal(ShowOrHideMapSlotTipDA action, ClientBattleControllerBase controller)
    {
        var manager = OverlapUIManager.Instance;
        var isWanted = ClientDataController.Instance.clientLocalData.showGridEffectAnim && !controller.IsOnlyWatched();
        if (!action.isShow) manager.ClosePopupDirectly<MapSlotTipPopup>();
        else if (isWanted && MapSlotExcelManager.Instance.GetDataByID(action.slotExcelId) is { } slot)
        {
            yield return null;
            var tip = manager.GetPopup<MapSlotTipPopup>();
            tip.SetData(slot.iconName, slot.slotName);
            // If the popup opens, its callback finishes the action. A tip that is already open
            // only gets the new data, and the action finishes below.
            if (!tip.IsOpen && manager.PopupDirectly<MapSlotTipPopup>(() => FinishHandler(action), showWithTransparentPanel: true) != null) yield break;
        }
        FinishHandler(action);
    }
}
