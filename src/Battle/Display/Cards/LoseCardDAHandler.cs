/*
 * Plays a lost card's effect at the player's token and ties the action's end to the end of the
 * effect; only this client's own losses refresh the hand.
 */
using System.Collections;

namespace ZarnGame.Battle;

public class LoseCardDAHandler : ClientDAHandlerBase<LoseCardDA>
{
    protected override IEnumerator ExecuteDAInternal(LoseCardDA action, ClientBattleControllerBase controller)
    {
        yield return null;
        if (action.playerIndex == DisplayerHandler.Instance.thisClientIndex) controller.RefreshInputs(EUIType.Hand);
        var effect = action.cardLoseType == ECardLoseType.AdvancedDemon ? "Cardburn" : "LostCardEffect";
        var place = controller.FindCharacter(action.playerIndex, this).Transform.Position;
        // SetEffect can return null, and then there is no effect to call back.
        FinishWithout(DisplayerHandler.Instance.SetEffect(effect, place, _ => FinishHandler(action)));
    }
}
