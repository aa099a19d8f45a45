/*
 * Shows the teleport effect at the old place, waits, then moves the player's token to its new
 * position and hides it with its buffs. ShowCharacterDAHandler makes them visible again.
 */
using System.Collections;

namespace ZarnGame.Battle;

/// <summary>A player leaves the board.</summary>
public class TeleportToPosAndHideDAHandler : ClientDAHandlerBase<TeleportToPosAndHideDA>
{
    private const float Pause = 1;

    protected override IEnumerator ExecuteDAInternal(TeleportToPosAndHideDA action, ClientBattleControllerBase controller)
    {
        TeleportEffect.Show(action.nowX, action.nowY);
        yield return new BattleUseWaitForSec(Pause);
        var character = controller.FindCharacter(action.playerIndex, this);
        character.SetRotation(character.playerBaseData.currentDirection);
        character.SetToZarnGamePosition(action.x, action.y);
        // Comes after the move, so the token is already in position when it is shown again.
        character.SetCharAndBuffRigVisible(false);
        FinishHandler(action);
    }
}
