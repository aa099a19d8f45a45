using System.Collections;

namespace ZarnGame.Battle;

/// <summary>A player has bought an ingredient or declined.</summary>
public class FinishBuyIngredientDAHandler : ClientDAHandlerBase<FinishBuyIngredientDA>
{
    protected override IEnumerator ExecuteDAInternal(FinishBuyIngredientDA action, ClientBattleControllerBase controller)
    {
        controller.RefreshTurnTimeAfterOffer();
        controller.FindCharacter(action.controllerPlayerIndex, this);
        if (action is { buyOrNot: true, manaEnoughToBuy: false } && controller.IsSelf(action.controllerPlayerIndex))
            OverlapUIManager.Instance.ShowErrorMessage(GameOPResultCode.Battle_NoEnoughMoneyToBuyIngredient, 1);
        // The player's time ran out and the server chose for them.
        if (action.isServerForceAction) OverlapUIManager.Instance.ClosePopupDirectly<BattleIngredientShopPanel>();
        yield return null;
        FinishHandler(action);
    }
}
