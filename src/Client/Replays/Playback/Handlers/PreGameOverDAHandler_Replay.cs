using System.Collections;

namespace ZarnGame.Client;

/// <summary>Feeds the input that ends the battle, which comes before the last actions are shown.</summary>
public class PreGameOverDAHandler_Replay : ClientDAHandlerBase_Replay<PreGameOverDA>
{
    protected override IEnumerator ExecuteDAInternal(PreGameOverDA action, ClientBattleControllerBase controller)
    {
        yield return null;
        ((ClientReplayBattleController)controller).DequeueReplayPIAToReal();
        FinishHandler(action);
    }
}
