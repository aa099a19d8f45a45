/*
 * Readies the turn clock for a purchase offer, after acknowledging the action if the battle is
 * syncing.
 */
using System.Collections;

namespace ZarnGame.Battle;

/// <summary>An ingredient is for sale. The battle asks the player next.</summary>
public class SelectBuyIngredientDAHandler : ClientDAHandlerBase<SelectBuyIngredientDA>
{
    protected override IEnumerator ExecuteDAInternal(SelectBuyIngredientDA action, ClientBattleControllerBase controller)
    {
        // Only a check: without a character it throws, and the failed routine reports the action
        // with neither ack nor clock change.
        controller.FindCharacter(action.controllerPlayerIndex, this);
        if (controller.IS_SYNCING) controller.SendAck(EAckType.SelectBuyIngredient);
        yield return null;
        controller.RefreshTurnTime(controller.GetActionTime());
        controller.ResumeCountDown();
        FinishHandler(action);
    }
}
