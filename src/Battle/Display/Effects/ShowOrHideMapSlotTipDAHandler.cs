using System.Collections;

namespace ZarnGame.Battle;

/// <summary>Names what a slot does while it does it.</summary>
public class ShowOrHideMapSlotTipDAHandler : ClientDAHandlerBase<ShowOrHideMapSlotTipDA>
{
    protected override IEnumerator ExecuteDAInternal(ShowOrHideMapSlotTipDA action, ClientBattleControllerBase controller)
    {
        if (ClientDataController.Instance.clientLocalData.showGridEffectAnim && !controller.IsOnlyWatched())
        {
            yield return null;
            var manager = OverlapUIManager.Instance;
            if (action.isShow && MapSlotExcelManager.Instance.GetDataByID(action.slotExcelId) is { } slot)
            {
                var tip = manager.GetPopup<MapSlotTipPopup>();
                tip.SetData(slot.iconName, slot.slotName);
                if (!tip.IsOpen && manager.PopupDirectly<MapSlotTipPopup>(() => FinishHandler(action), showWithTransparentPanel: true) != null) yield break;
            }
            else manager.ClosePopupDirectly<MapSlotTipPopup>();
        }
        FinishHandler(action);
    }
}
