/*
 * Tells the blessing panel of another player's choice, but only if the panel exists and is shown,
 * as it may be closed here already; in both cases the action finishes a frame later.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Battle;

/// <summary>Shows players who are still choosing that another has chosen.</summary>
public class StartGame_BlessSelectByPlayer_DAHandler : ClientDAHandlerBase<StartGame_BlessSelectByPlayer_DA>
{
    protected override IEnumerator ExecuteDAInternal(StartGame_BlessSelectByPlayer_DA action, ClientBattleControllerBase controller)
    {
        var screens = OverlapUIManager.Instance;
        if (screens.IsPanelExistAndShow<BattleBlessSelectPanel>()) screens.GetPanel<BattleBlessSelectPanel>(EUIPanelType.Popup).NotifyOtherPlayerStatus(action);
        yield return Wait.NextFrame;
        FinishHandler(action);
    }
}
