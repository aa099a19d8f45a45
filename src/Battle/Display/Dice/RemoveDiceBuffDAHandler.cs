/*
 * Empties the buff queue of the player's dice badge, if there is one, then refreshes dice and info
 * and finishes without waiting for anything.
 */
using System.Collections;

namespace ZarnGame.Battle;

public class RemoveDiceBuffDAHandler : ClientDAHandlerBase<RemoveDiceBuffDA>
{
    protected override IEnumerator ExecuteDAInternal(RemoveDiceBuffDA action, ClientBattleControllerBase controller)
    {
        if (controller.GetCharacter(action.playerIndex) is { diceStep: { } badge } && badge != null) badge.ClearBuffQueue();
        controller.RefreshInputs(EUIType.Dice | EUIType.Info);
        FinishHandler(action);
        yield break;
    }
}
