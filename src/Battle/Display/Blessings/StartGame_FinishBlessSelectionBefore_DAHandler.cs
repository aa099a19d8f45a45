/*
 * Closes the blessing panel and keeps the action open for another 0.3 seconds, so that what waits
 * for its end doesn't start right on the closing.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Battle;

/// <summary>All have chosen.</summary>
public class StartGame_FinishBlessSelectionBefore_DAHandler : ClientDAHandlerBase<StartGame_FinishBlessSelectionBefore_DA>
{
    private const float Pause = 0.3f;

    protected override IEnumerator ExecuteDAInternal(StartGame_FinishBlessSelectionBefore_DA action, ClientBattleControllerBase controller)
    {
        OverlapUIManager.Instance.ClosePopupDirectly<BattleBlessSelectPanel>();
        yield return Wait.Seconds(Pause);
        FinishHandler(action);
    }
}
