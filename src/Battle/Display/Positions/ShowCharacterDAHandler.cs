/*
 * Makes a player's character and buffs visible again after one frame, as
 * TeleportToPosAndHideDAHandler hides them, without moving or turning the token.
 */
using System.Collections;

namespace ZarnGame.Battle;

public class ShowCharacterDAHandler : ClientDAHandlerBase<ShowCharacterDA>
{
    protected override IEnumerator ExecuteDAInternal(ShowCharacterDA action, ClientBattleControllerBase controller)
    {
        yield return null;
        var character = controller.FindCharacter(action.playerIndex, this);
        character.SetCharAndBuffRigVisible(true);
        FinishHandler(action);
    }
}
