/*
 * Finishes its action first, so nothing waits for the darkening. Showing depends on the player's
 * showGridEffectAnim setting, hiding doesn't, so a board darkened before the setting changed still
 * gets bright again.
 */
using System.Collections;

namespace ZarnGame.Battle;

/// <summary>Darkens the board behind an effect.</summary>
public class ShowOrHideBlackBackDAHandler : ClientDAHandlerBase<ShowOrHideBlackBackDA>
{
    protected override IEnumerator ExecuteDAInternal(ShowOrHideBlackBackDA action, ClientBattleControllerBase controller)
    {
        FinishHandler(action);
        if (!action.isShow) DisplayerHandler.Instance.HideShowBlackBack();
        else if (ClientDataController.Instance.clientLocalData.showGridEffectAnim) DisplayerHandler.Instance.ShowBlackBack();
        yield break;
    }
}
