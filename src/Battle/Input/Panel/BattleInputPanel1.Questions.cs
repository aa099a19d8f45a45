/*
 * Turns the battle's questions and refreshes into popups, board markers and state changes. A
 * question that needs an answer is first stored in openQuestion, with the model state it belongs
 * to and a closure that asks it again. Answers go back through the executor to Answered, which
 * repeats the question after a refusal if the battle still waits; a discard goes through the
 * current state instead. The question methods must therefore bear being run twice for the same
 * question.
 */
namespace ZarnGame.Battle;

// What the battle asks and tells through the player's seat.
public partial class BattleInputPanel1
{
    public void OnWaitingActions(BattleInputExecutorBase executor)
    {
        inputExecutor = executor;
        currentState.OnWaitingAction();
        RefreshUI(EUIType.Dice);
        handPanelV3.ShowUsableFrames();
        battleAssistantButton.GenerateTips();
    }

    public void OnWaitingDirectionInput(BattleInputExecutorBase executor, PlayerBase targetPlayer, List<EDirection> directions)
    {
        inputExecutor = executor;
        // The closure keeps the same arguments, so a repeat offers the same directions for the
        // same player.
        openQuestion = (EBattleModelState.AcceptDirectionAction, () => OnWaitingDirectionInput(executor, targetPlayer, directions));
        // A card may ask before the throw.
        RefreshUI(EUIType.Dice);
        var token = ClientBattleControllerBase.Instance?.GetCharacter(targetPlayer.playerIndex);
        if (token != null && WorldFlatUIManager.Instance is { } board)
        {
            // Without a character or board nobody could click, so the first direction is taken and
            // the battle doesn't hang. The list must not be empty then.
            board.CreateBattleSelectPanel(token.Object, directions, direction => Answered(executor.chooseDirectionPlayerInput(direction)));
        }
        else executor.ChooseDirection(directions[0]);
    }

    public void OnRefreshData(BattleInputExecutorBase executor, EUIType parts)
    {
        // The seat has no player yet.
        if (parts == EUIType.GameStart) return;
        inputExecutor = executor;
        RefreshUI(parts);
    }

    public void OnRefreshTurnTime(int playerIndex, float turnTime)
    {
        if (inputExecutor is not { } executor) return;
        var isOwn = playerIndex == executor.ownPlayer.playerIndex;
        bottomArea.diceArea.SetTimerRelated(isOwn, turnTime);
        // Zero or less means the time is over: the own panel is blocked, while another player's
        // block only stops showing that they are thinking.
        if (turnTime > 0) return;
        if (isOwn) SetStateWithType(EBattlePanelState.Block);
        else if (playerInfoRootPanel.playerInfoPanels.GetValueOrDefault(playerIndex) is { } block) block.CloseThinking();
    }

    public void OnWaitingBuildWonder(BattleInputExecutorBase executor, SelectBuildWonderDA question)
    {
        // Keeps an executor that is already set and fills the field only if this question comes
        // first.
        inputExecutor ??= executor;
        if (HasNoWondersYet(executor.controller))
        {
            OverlapUIManager.Instance.ShowLifeTimeMessage(Localizer.GetLocalization("FourCardsTutorial", "WonderNotOpen"));
            // Answers with an empty wonder before openQuestion is set, so this reply leaves
            // nothing to repeat.
            executor.buildWonder(0, EWonderType.Empty, 0);
            return;
        }
        // Stored before the popup is tried, so the question is on record even if a lesson holds
        // the popup back.
        openQuestion = (EBattleModelState.AcceptBuildingWonder, () => OnWaitingBuildWonder(executor, question));
        if (OverlapUIManager.Instance.PopupDirectly<BattleWonderBuildPanel>() is not { } popup)
        {
            // A lesson holds the question back and asks it later.
            OverlapUIManager.Instance.RememberSuspendPopupStats(question, () => OnWaitingBuildWonder(executor, question));
            return;
        }
        popup.SetData(question, (wonder, type, level) =>
        {
            // A second click while the popup closes is no second answer.
            if (OverlapUIManager.Instance.ClosePopupDirectly<BattleWonderBuildPanel>() is not null) Answered(executor.buildWonder(wonder, type, level));
        });
        // Takes what is left on the own timer, so a repeated question doesn't appear to grant
        // fresh time.
        popup.turnTimeObject.Show(bottomArea.diceArea.selfTimer.TimeLeft);
    }

    public void OnWaitingDiscard(BattleInputExecutorBase executor, PlayerBase targetPlayer, SelectDiscardDA question)
    {
        inputExecutor ??= executor;
        openQuestion = (EBattleModelState.AcceptDiscard, () => OnWaitingDiscard(executor, targetPlayer, question));
        var popup = QueueOnce<DiscardPanel>();
        // The hand is copied into a new list, so cards that leave it later don't change the
        // popup's choice. On a repeat this also refills a popup that is already open.
        popup.SetData([.. executor.ownPlayer.cardControl.hands.Values], targetPlayer, OnDiscardCallback);
    }

    public void OnWaitingBuyIngrient(BattleInputExecutorBase executor, SelectBuyIngredientDA question)
    {
        inputExecutor ??= executor;
        openQuestion = (EBattleModelState.AcceptBuyIngredient, () => OnWaitingBuyIngrient(executor, question));
        if (OverlapUIManager.Instance.PopupDirectly<BattleIngredientShopPanel>() is not { } shop) return;
        shop.turnTimeObject.Show(bottomArea.diceArea.selfTimer.TimeLeft);
        shop.SetData(question, (ingredient, amount, mana, isBought) =>
        {
            // Send is handed to the closing popup. Null means that nothing was closed, so the
            // answer is sent directly and isn't lost; the wonder popup drops it in that case.
            if (OverlapUIManager.Instance.ClosePopupDirectly<BattleIngredientShopPanel>(Send) is null) Send();

            void Send() => Answered(executor.BuyIngredient(ingredient, amount, mana, isBought));
        });
    }

    public void OnWaitingChooseBless(BattleInputExecutorBase executor, StartGame_BlessSelection_DA question)
    {
        inputExecutor ??= executor;
        var battle = executor.controller;
        // A missing start rule, no entry for this player and an empty list all count as nothing to
        // choose, and the empty bless is sent without asking.
        if (battle.battleSetting.startRule?.byPlayersParams.GetValueOrDefault(executor.ownPlayer.playerIndex) is not { Count: > 0 })
        {
            executor.ChooseBless(GameDefinitions.Instance.EMPTY_BLESS_NAME);
            return;
        }
        openQuestion = (EBattleModelState.ChooseBless, () => OnWaitingChooseBless(executor, question));
        var popup = QueueOnce<BattleBlessSelectPanel>();
        // Only a synchronised battle supplies an action time; otherwise the popup gets 0.
        var seconds = battle.IS_SYNCING ? battle.GetActionTime() : 0;
        popup.SetData(executor.ownPlayer.playerIndex, battle.battleSetting.startRule, seconds, bless => Answered(executor.ChooseBless(bless)));
        popup.InitOtherPlayerStatus(battle.startGamePlayerSelection);
    }

    public void OnAddHistory()
    {
        // History is passed on only while its popup is shown.
        if (BattleHistoryPopup.Shown is { } history) history.CallUpdateData();
    }

    public void OnUpdateBattleMission(List<InCampaignQuestBase> quests) => IBattleSurroundings.Current.UpdateQuests(quests);

    /// <summary>In the first normal battles of the tutorial with four cards there is nothing to build, so the player isn't asked.</summary>
    private static bool HasNoWondersYet(BattleController battle) =>
        ClientDataController.Instance.fromServerData.playerData.IsInFourCardTutorialVersion
        && (battle as ClientBattleControllerBase)?.campaignController.campaignExcel is { IsLikeNormalBattle: true }
        && WonderActionGetter.Instance.getAllowWonderType(battle.dataModel.arenaData).Count == 0;

    /// <summary>Queues a popup unless it is open or queued already, as it is when a question is repeated.</summary>
    private static T QueueOnce<T>() where T : UIPopupBase
    {
        // GetPopup supplies the instance without queueing it, so its state can be checked first.
        // Callers fill the result with SetData either way.
        var manager = OverlapUIManager.Instance;
        var popup = manager.GetPopup<T>();
        return popup.IsOpen || manager.popupQueue.Contains(popup) ? popup : manager.Popup<T>();
    }

    private void OnDiscardCallback(int cardIndex)
    {
        // Closed before the choice is passed on, so that QueueOnce doesn't take it for still open
        // if the discard is refused and asked again.
        OverlapUIManager.Instance.ClosePopupDirectly<DiscardPanel>();
        currentState.OnDiscardSelected(cardIndex);
        RefreshHand();
    }
}
