/*
 * Refreshes the wonder before its effect, because the effect needs the view that the refresh
 * returns. For EWonderType.Empty no effect is shown, and the routine yields null once before
 * finishing the action.
 */
using System.Collections;

namespace ZarnGame.Client;

/// <summary>Without the messages that are meant for the builder.</summary>
public class BuildWonderDAHandler_Replay : ClientDAHandlerBase_Replay<BuildWonderDA>
{
    protected override IEnumerator ExecuteDAInternal(BuildWonderDA action, ClientBattleControllerBase controller)
    {
        var view = controller.RefreshWonder(action.targetWonderIndex, this);
        yield return action.buildWonderType == EWonderType.Empty ? null : controller.ShowWonderEffect(TriggerEvent.HouseBuild, view);
        FinishHandler(action);
    }
}
