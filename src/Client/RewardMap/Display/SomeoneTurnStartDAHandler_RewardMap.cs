using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>The reward map announces no turns.</summary>
public class SomeoneTurnStartDAHandler_RewardMap : ClientDAHandlerBase_RewardMap<SomeoneTurnStartDA>
{
    private const float Pause = 0.1f;

    protected override IEnumerator ExecuteDAInternal(SomeoneTurnStartDA action, ClientBattleControllerBase controller)
    {
        yield return Wait.Seconds(Pause);
        FinishHandler(action);
    }
}
