/*
 * Refreshes the hand after a purchase and plays the GetCard effect; FitHand is added only in this
 * client's own turn, so other players' purchases don't ask for it.
 */
using System.Collections;

namespace ZarnGame.Battle;

public class BuyCardDAHandler : ClientDAHandlerBase<BuyCardDA>
{
    protected override IEnumerator ExecuteDAInternal(BuyCardDA action, ClientBattleControllerBase controller)
    {
        var isOwnTurn = controller.dataModel.currentPlayerIndex == DisplayerHandler.Instance.thisClientIndex;
        controller.RefreshInputs(isOwnTurn ? EUIType.Hand | EUIType.FitHand : EUIType.Hand);
        DisplayerHandler.Instance.SetEffect(TriggerEvent.GetCard);
        yield return null;
        FinishHandler(action);
    }
}
