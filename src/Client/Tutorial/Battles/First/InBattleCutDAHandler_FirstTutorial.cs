using System.Collections;

namespace ZarnGame.Client;

/// <summary>The usual opening, except that the players are on the board already.</summary>
public class InBattleCutDAHandler_FirstTutorial : ClientDAHandlerBase_FistTutorial<InBattleCutDA>
{
    protected override IEnumerator ExecuteDAInternal(InBattleCutDA action, ClientBattleControllerBase controller)
    {
        yield return InBattleCutDAHandler.Open(controller, bringsPlayers: false);
        FinishHandler(action);
    }
}
