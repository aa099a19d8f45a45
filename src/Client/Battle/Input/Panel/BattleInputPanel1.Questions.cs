using Engine;

namespace ZarnGame;

// What the battle asks and tells through the player's seat.
public partial class BattleInputPanel1
{
    public void OnWaitingActions(BattleInputExecutorBase executor)
    {
        inputExecutor = executor;
        currentState.OnWaitingAction();
    }

    public void OnWaitingDirectionInput(BattleInputExecutorBase executor, PlayerBase targetPlayer, List<EDirection> directions)
    {
        inputExecutor = executor;
        GoStraight(executor, targetPlayer, directions);
    }

    public void OnRefreshData(BattleInputExecutorBase executor, EUIType parts)
    {
        inputExecutor = executor;
        RefreshUI(parts);
    }

    public void OnRefreshTurnTime(int playerIndex, float turnTime)
    {
        if (inputExecutor is not { } executor) return;
        if (turnTime <= 0 && playerIndex == executor.ownPlayer.playerIndex) SetStateWithType(EBattlePanelState.Block);
    }

    public void OnWaitingBuildWonder(BattleInputExecutorBase executor, SelectBuildWonderDA question)
    {
        inputExecutor ??= executor;
        BuildFirstType(executor, question);
    }

    public void OnWaitingDiscard(BattleInputExecutorBase executor, PlayerBase targetPlayer, SelectDiscardDA question)
    {
        inputExecutor ??= executor;
        var popup = OverlapUIManager.Instance.Popup<DiscardPanel>();
        popup.SetData([.. executor.ownPlayer.cardControl.hands.Values], targetPlayer, OnDiscardCallback);
    }

    public void OnWaitingBuyIngrient(BattleInputExecutorBase executor, SelectBuyIngredientDA question)
    {
        inputExecutor ??= executor;
        executor.BuyIngredient(question.ingredientName, question.accquireAmount, question.requireMana, buyOrNot: false);
    }

    public void OnWaitingChooseBless(BattleInputExecutorBase executor, StartGame_BlessSelection_DA question)
    {
        inputExecutor ??= executor;
        TakeFirstBlessing(executor);
    }

    public void OnAddHistory() { }

    public void OnUpdateBattleMission(List<InCampaignQuestBase> quests) { }

    public void OnPlayerInputSuccessCallBack(PlayerInputActionBase pia)
    {
        switch (pia)
        {
            case UseCardPIAction use:
                handPanelV3.RemovePendingUsedCardFromSet(use.useCardInput.isFromDeck, use.useCardInput.controlIndex);
                break;
            case SellCardPIAction sale:
                handPanelV3.RemovePendingUsedCardFromSet(sale.isFromSlotDeck, sale.cardIndex);
                RefreshHand();
                break;
        }
    }

    /// <summary>The server has refused what the rules here had accepted.</summary>
    public void OnPlayerInputFailCallBack(GameOPResultCode code, PlayerInputActionBase pia)
    {
        if (pia is not UseCardPIAction use) return;
        handPanelV3.ResetCardWhenFailUsing(use);
        RefreshHand();
    }

    private void OnDiscardCallback(int cardIndex)
    {
        OverlapUIManager.Instance.ClosePopupDirectly<DiscardPanel>();
        currentState.OnDiscardSelected(cardIndex);
        RefreshHand();
    }
}
