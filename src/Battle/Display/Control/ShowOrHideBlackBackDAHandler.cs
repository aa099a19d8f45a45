using System.Collections;

namespace ZarnGame.Battle;

/// <summary>Darkens the board behind an effect.</summary>
public class ShowOrHideBlackBackDAHandler : ClientDAHandlerBase<ShowOrHideBlackBackDA>
{
    protected override IEnumerator ExecuteDAInternal(ShowOrHideBlackBackDA action, ClientBattleControllerBase controller)
    {
        FinishHandler(action);
        if (!ClientDataController.Instance.clientLocalData.showGridEffectAnim) yield break;
        if (action.isShow) DisplayerHandler.Instance.ShowBlackBack();
        else DisplayerHandler.Instance.HideShowBlackBack();
    }
}
