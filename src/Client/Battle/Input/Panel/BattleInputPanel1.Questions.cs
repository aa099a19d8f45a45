/*
 * Receives what the battle asks or reports and turns it into popups, state changes or redraws. A
 * question arrives with its executor, and the answer goes back through that executor, or through
 * currentState for a discard. Waiting actions, directions and refreshes replace inputExecutor,
 * while the other questions only fill it when it is empty. Where nothing can be shown or offered,
 * some handlers answer at once so that the battle needn't wait.
 */
using Engine;

namespace ZarnGame;

// What the battle asks and tells through the player's seat.
public partial class BattleInputPanel1
{
    public void OnWaitingActions(BattleInputExecutorBase executor)
    {
        inputExecutor = executor;
        currentState.OnWaitingAction();
        assistantButton.GenerateTips();
    }

    public void OnWaitingDirectionInput(BattleInputExecutorBase executor, PlayerBase targetPlayer, List<EDirection> directions)
    {
        inputExecutor = executor;
        var token = ClientBattleControllerBase.Instance?.GetCharacter(targetPlayer.playerIndex);
        // Without a figure on the board or the board's UI the first direction is taken, so the
        // list must not be empty.
        if (token != null && WorldFlatUIManager.Instance is { } board)
        {
            board.CreateBattleSelectPanel(token.Object, directions, direction => executor.chooseDirectionPlayerInput(direction));
        }
        else executor.ChooseDirection(directions[0]);
    }

    public void OnRefreshData(BattleInputExecutorBase executor, EUIType parts)
    {
        inputExecutor = executor;
        RefreshUI(parts);
    }

    public void OnRefreshTurnTime(int playerIndex, float turnTime)
    {
        if (inputExecutor is not { } executor) return;
        var isOwn = playerIndex == executor.ownPlayer.playerIndex;
        bottomArea.diceArea.SetTimerRelated(isOwn, turnTime);
        // The timer is drawn on each call, but only a time of zero or less ends the turn here: the
        // own panel is blocked, while for another player just the thinking sign is closed.
        if (turnTime > 0) return;
        if (isOwn) SetStateWithType(EBattlePanelState.Block);
        else if (playerInfoRootPanel.playerInfoPanels.GetValueOrDefault(playerIndex) is { } block) block.CloseThinking();
    }

    public void OnWaitingBuildWonder(BattleInputExecutorBase executor, SelectBuildWonderDA question)
    {
        inputExecutor ??= executor;
        if (OverlapUIManager.Instance.PopupDirectly<BattleWonderBuildPanel>() is not { } popup)
        {
            // A lesson holds the question back and asks it later.
            OverlapUIManager.Instance.RememberSuspendPopupStats(question, () => OnWaitingBuildWonder(executor, question));
            return;
        }
        // The popup is closed before the answer is sent, so a question that follows from the
        // answer doesn't meet the old popup.
        popup.SetData(question, (wonder, type, level) =>
        {
            OverlapUIManager.Instance.ClosePopupDirectly<BattleWonderBuildPanel>();
            executor.buildWonder(wonder, type, level);
        });
    }

    public void OnWaitingDiscard(BattleInputExecutorBase executor, PlayerBase targetPlayer, SelectDiscardDA question)
    {
        inputExecutor ??= executor;
        var popup = OverlapUIManager.Instance.Popup<DiscardPanel>();
        // The hand is copied into a new list, so later changes to the hand don't alter the list
        // the popup was given.
        popup.SetData([.. executor.ownPlayer.cardControl.hands.Values], targetPlayer, OnDiscardCallback);
    }

    public void OnWaitingBuyIngrient(BattleInputExecutorBase executor, SelectBuyIngredientDA question)
    {
        inputExecutor ??= executor;
        if (OverlapUIManager.Instance.PopupDirectly<BattleIngredientShopPanel>() is not { } shop) return;
        // The purchase is sent from the callback given to the closing call, not beside it.
        shop.SetData(question, (ingredient, amount, mana, isBought) => OverlapUIManager.Instance.ClosePopupDirectly<BattleIngredientShopPanel>(
            () => executor.BuyIngredient(ingredient, amount, mana, isBought)));
    }

    public void OnWaitingChooseBless(BattleInputExecutorBase executor, StartGame_BlessSelection_DA question)
    {
        inputExecutor ??= executor;
        var battle = executor.controller;
        // A missing start rule, a missing entry for this player and an empty list all count as
        // nothing offered; the empty blessing is then answered without a popup.
        if (battle.battleSetting.startRule?.byPlayersParams.GetValueOrDefault(executor.ownPlayer.playerIndex) is not { Count: > 0 })
        {
            executor.ChooseBless(GameDefinitions.Instance.EMPTY_BLESS_NAME);
            return;
        }
        var popup = OverlapUIManager.Instance.Popup<BattleBlessSelectPanel>();
        popup.SetData(executor.ownPlayer.playerIndex, battle.battleSetting.startRule, battle.IS_SYNCING, bless => executor.ChooseBless(bless));
        popup.InitOtherPlayerStatus(battle.startGamePlayerSelection);
    }

    public void OnAddHistory() { }

    public void OnUpdateBattleMission(List<InCampaignQuestBase> quests) { }

    /// <summary>
    /// An accepted use or sale takes the card out of the pending ones, which are found by deck kind
    /// and control index together. Other actions leave the hand alone.
    /// </summary>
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

    /// <summary>
    /// The index is the card's control index, not its place in the popup. The state handles it
    /// before the hand is redrawn, so the redraw comes after the choice.
    /// </summary>
    private void OnDiscardCallback(int cardIndex)
    {
        OverlapUIManager.Instance.ClosePopupDirectly<DiscardPanel>();
        currentState.OnDiscardSelected(cardIndex);
        RefreshHand();
    }
}
