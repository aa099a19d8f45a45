/*
 * Refreshes the hand a frame later and closes the discard panel.
 */
using System.Collections;

namespace ZarnGame.Battle;

/// <summary>The player has chosen which card to give up.</summary>
public class DiscardDAHandler : ClientDAHandlerBase<DiscardDA>
{
    protected override IEnumerator ExecuteDAInternal(DiscardDA action, ClientBattleControllerBase controller)
    {
        yield return null;
        controller.RefreshInputs(EUIType.Hand);
        // The action can also arrive where no such panel is open, so its presence is tested before
        // it is closed.
        if (OverlapUIManager.HasInstance && OverlapUIManager.Instance.IsPanelExist<DiscardPanel>())
            OverlapUIManager.Instance.ClosePopupDirectly<DiscardPanel>();
        FinishHandler(action);
    }
}
