using Engine;

namespace ZarnGame.Battle;

// What happens when the battle accepts or refuses the player's input.
public partial class BattleInputPanel1
{
    /// <summary>The last question other than the action prompt: the model state that waits for its answer, and how to show it again.</summary>
    [NotCopied] private (EBattleModelState State, Action AskAgain)? openQuestion;

    public void OnPlayerInputSuccessCallBack(PlayerInputActionBase pia)
    {
        var manager = OverlapUIManager.Instance;
        battleAssistantButton.StopAssist();
        switch (pia)
        {
            case UseCardPIAction use:
                handPanelV3.RemovePendingUsedCardFromSet(use.useCardInput.isFromDeck, use.useCardInput.controlIndex);
                break;
            case SellCardPIAction sale:
                handPanelV3.RemovePendingUsedCardFromSet(sale.isFromSlotDeck, sale.cardIndex);
                RefreshHand();
                break;

            // When the time runs out the server answers for the player, and the question is still on the screen.
            case RollDicePIAction { isServerForceAction: true }:
                WhenTimesUp();
                break;
            case ConstructWonderPIAction { isServerForceAction: true }:
                EndWonderOffer();
                break;
            case ConstructWonderPIAction:
                manager.ClosePopupDirectly<BattleWonderBuildPanel>();
                break;
            case BuyIngredientPIAction:
                manager.ClosePopupDirectly<BattleIngredientShopPanel>();
                break;
            case DiscardPIAction:
                manager.ClosePopupDirectly<DiscardPanel>();
                break;
        }
    }

    /// <summary>The battle or the server has refused an input that passed the local check.</summary>
    public void OnPlayerInputFailCallBack(GameOPResultCode code, PlayerInputActionBase pia)
    {
        if (inputExecutor is not { } executor || isGameOver || pia.isServerForceAction) return;
        // Whoever asked to leave stays.
        if (pia is ConcedePIAction or LeaveRoomPIAction) ClientBattleControllerBase.Instance?.SetSpeed(1);
        switch (pia)
        {
            case SelectDirectionPIAction or ConstructWonderPIAction or BuyIngredientPIAction or DiscardPIAction or StartGame_ChooseBless_PIAction:
                Answered(code);
                return;
            case UseCardPIAction use:
                handPanelV3.ResetCardWhenFailUsing(use);
                RefreshHand();
                break;
            case not (RollDicePIAction or UseActiveSkillPIAction or ConcedePIAction):
                return;
        }
        OverlapUIManager.Instance.ShowErrorMessage(code);
        // After what is being shown the battle asks by itself, if it is still the player's turn.
        if (RuntimeModel.modelState != EBattleModelState.AcceptInputAction || !IsOwnTurn) return;
        executor.controllerState = EBattleModelState.AcceptInputAction;
        EnterOwnAction();
    }

    /// <summary>Shows why an answer was refused, and repeats the question if the battle still waits for it.</summary>
    internal void Answered(GameOPResultCode result)
    {
        if (result.IsGeneralSuccsess()) return;
        OverlapUIManager.Instance.ShowErrorMessage(result);
        if (openQuestion is not var (state, askAgain) || Executor.controller.dataModel.modelState != state) return;
        Executor.controllerState = state;
        askAgain();
    }
}
