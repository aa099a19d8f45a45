/*
 * Gives each seat in playerInputs the player of the same index from the runtime model. A seat
 * whose index has no player there is passed over.
 */
using System.Collections;

namespace ZarnGame;

/// <summary>Gives everybody his seat.</summary>
public class InitPlayerDAHandler : ClientDAHandlerBase<InitPlayerDA>
{
    protected override IEnumerator ExecuteDAInternal(InitPlayerDA action, ClientBattleControllerBase controller)
    {
        foreach (var (index, seat) in controller.playerInputs)
            if (controller.runtimeModel.getPlayer(index) is { } player) seat.SetData(player, controller);
        yield return null;
        FinishHandler(action);
    }
}
