/*
 * Shows a teleport effect at the old place, waits and then sets the player's token on the new
 * slot, with a second effect there if the action asks for it.
 */
using System.Collections;

namespace ZarnGame.Battle;

public class TeleportToPosDAHandler : ClientDAHandlerBase<TeleportToPosDA>
{
    private const float Pause = 1;

    protected override IEnumerator ExecuteDAInternal(TeleportToPosDA action, ClientBattleControllerBase controller)
    {
        TeleportEffect.Show(action.nowX, action.nowY, action.specialEffName);
        yield return new BattleUseWaitForSec(Pause);
        if (action.showSecondEffect) TeleportEffect.Show(action.x, action.y, action.specialEffName);
        var character = controller.FindCharacter(action.playerIndex, this);
        character.SetRotation(character.playerBaseData.currentDirection);
        // Only a RigBattleCharacter can keep its sorting layer; other characters take the usual
        // way whatever the flag says.
        if (!action.ChangeCharSortingLayer && character is RigBattleCharacter token) token.SetToZarnGamePosition_KeepLayer(action.x, action.y);
        else character.SetToZarnGamePosition(action.x, action.y);
        FinishHandler(action);
    }
}
