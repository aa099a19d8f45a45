using System.Collections;

namespace ZarnGame.Client;

/// <summary>The die lands on the number that the server has drawn.</summary>
public class RollDiceDAHandler_RewardMap : ClientDAHandlerBase_RewardMap<RollDiceDA>
{
    protected override IEnumerator ExecuteDAInternal(RollDiceDA action, ClientBattleControllerBase controller)
    {
        yield return RollDiceDAHandler.Show(action, controller);
        FinishHandler(action);
    }
}
