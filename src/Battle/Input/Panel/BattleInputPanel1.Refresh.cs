/*
 * Brings the battle panel up to the model one flagged part at a time, with RefreshUI as the only
 * entry and the private methods each handling one part. Three flags decide what still runs:
 * isGameOver and isOut switch off turn, dice, hand and skill, and isPanelHide the hand alone.
 * Init() in the panel's other half clears them for a new battle. A prompt must have set
 * inputExecutor before any refresh that reads the battle, because Executor throws without one.
 */
using Engine;

namespace ZarnGame.Battle;

// Brings what is shown up to the battle's state.
public partial class BattleInputPanel1
{
    /// <summary>Each part is refreshed in the order below, whatever was asked for first.</summary>
    public void RefreshUI(EUIType parts)
    {
        // Init counts only when it is asked for alone; combined with other flags it isn't looked
        // at.
        if (parts == EUIType.Init)
        {
            Refresh_InitWhenPlayerSetted();
            return;
        }
        // Comes first because it sets isGameOver, so turn start, dice, hand, skill and info asked
        // for in the same call are already skipped.
        if (parts.HasFlag(EUIType.GameOver)) RefreshGameOver();
        if (parts.HasFlag(EUIType.StartTurn) && IsPlaying) RefreshTurnStart();
        if (parts.HasFlag(EUIType.Dice) && IsPlaying) RefreshDice();
        if (parts.HasFlag(EUIType.Hand)) RefreshHand();
        if (parts.HasFlag(EUIType.FitHand) && ShowsHand) handPanelV3.FitHandPlay();
        if (parts.HasFlag(EUIType.Skill) && IsPlaying) RefreshSkill();
        if (parts.HasFlag(EUIType.Info) && !isGameOver) RefreshInfo();
        // Comes after the turn start, so a call with both flags ends in Block and not in the state
        // the turn has just entered.
        if (parts.HasFlag(EUIType.BlockInput)) SetStateWithType(EBattlePanelState.Block);
        if (parts.HasFlag(EUIType.Position) && ShowsHand) handPanelV3.RefreshManaAnPlay(OwnPlayerShown);
        // The three areas follow no flag: while active they are refreshed on every call except
        // Init.
        if (ownedIngredientArea.Object.Active) ownedIngredientArea.Refresh();
        if (singleBattleArea.Object.Active) singleBattleArea.Refresh();
        if (territoryBattleArea.Object.Active) territoryBattleArea.Refresh();
    }

    /// <summary>
    /// False until the skill's cooldown has been shown once in this battle, which lets the first
    /// refresh through even in another player's turn.
    /// </summary>
    [NotCopied] private bool refreshFirstTime;

    /// <summary>The own player is dead, and the others play on.</summary>
    [NotCopied] private bool isOut;

    private bool IsPlaying => !isGameOver && !isOut;

    private bool ShowsHand => IsPlaying && !isPanelHide;

    private BattleModel RuntimeModel => Executor.controller.runtimeModel;

    /// <summary>The own player as far as the battle has been shown.</summary>
    private PlayerBase OwnPlayerShown => RuntimeModel.getPlayer(Executor.ownPlayer.playerIndex)!;

    private bool IsOwnTurn => RuntimeModel.currentPlayerIndex == Executor.ownPlayer.playerIndex;

    /// <summary>The battle knows its players now.</summary>
    private void Refresh_InitWhenPlayerSetted()
    {
        // The score areas were switched off by Init(), since they need the player known here.
        // RefreshInfo comes last, when playerInfoRootPanel has its players.
        var player = Executor.ownPlayer;
        bottomArea.activeSkill.Object.Active = player.info.canUseActiveSkill;
        bottomArea.activeSkill.SetData(player, player.activeSkillCard, EBattleCard1Type.InactiveSkill);
        bottomArea.diceArea.SetDiceArea_CloseAll();
        bottomArea.SetDataWhenPlayerSetted(this);
        playerInfoRootPanel.Init(RuntimeModel.players);
        InitOptions();
        if (Executor.controller is ClientBattleControllerBase battle) BattleHistoryPopup.OfferFor(battle);
        InitIngredients();
        singleBattleArea.ShowFor(Executor.controller, player);
        territoryBattleArea.ShowFor(Executor.controller, player.playerIndex);
        battleAssistantButton.CheckShowAssistant();
        RefreshInfo();
    }

    private void RefreshInfo()
    {
        playerInfoRootPanel.Refresh(RuntimeModel.currentPlayerIndex);
        if (ShowsHand) handPanelV3.RefreshManaGain();
        // Once isOut is set the farewell isn't repeated, though the player stays dead in every
        // later refresh.
        if (OwnPlayerShown.status is EPlayerStatus.Death && !isOut) LeaveTheOthers();
    }

    private void LeaveTheOthers()
    {
        Btn_option.ShowLeaveGameHint();
        // The last two end the battle.
        if (RuntimeModel.players.Count <= 2) return;
        // From here IsPlaying is false, so later turn starts can't replace the Block state set
        // next. With three players in the list this is reached; with two the method has returned
        // and the panel waits for GameOver.
        isOut = true;
        SetStateWithType(EBattlePanelState.Block);
        bottomArea.SetSingleState(EBattleBState.GameOver);
        bottomArea.diceArea.Object.Active = false;
        battleAssistantButton.StopAssist();
        battleAssistantButton.container.Active = false;
        // Whoever has given up wants to leave, not to watch how the others end the battle.
        var own = Executor.ownPlayer.playerIndex;
        // Searches all past actions for a confirmed concession by the own index; another player's
        // concession doesn't count.
        if (RuntimeModel.allPastDA.Exists(past => past is ConcedeDA { status: EConcedeStatus.ConcedeConfirm } concession && concession.concederIndex == own))
            OnClick_Concede(EConcedeAction.WantToLeave);
        else OverlapUIManager.Instance.ShowLifeTimeMessage(Localizer.GetLocalization("BattleScreen", "YouAreOut"), least: 4);
    }

    private void RefreshGameOver()
    {
        ClientBattleControllerBase.Instance?.SetSpeed(1);
        playerInfoRootPanel.OnGameOver();
        popupInfoPanel.HideAllPanel();
        OverlapUIManager.Instance.ClosePopupDirectly<BattleOptionPanel>();
        OverlapUIManager.Instance.HideLifeTimeMessage();
        handPanelV3.OnGameOver();
        bottomArea.SetSingleState(EBattleBState.GameOver);
        battleAssistantButton.StopAssist();
        isTutorial = false;
        // Set before the state changes: OnFrame then stops updating states and EnterOwnAction does
        // nothing, so Block stays.
        isGameOver = true;
        SetStateWithType(EBattlePanelState.Block);
    }

    private void RefreshTurnStart()
    {
        // Runs at the start of anyone's turn, so the lists hold only what was played since the
        // last turn start.
        ForgetUsedCards();
        if (IsOwnTurn) EnterOwnAction();
        else
        {
            SetStateWithType(isTutorial ? EBattlePanelState.Block : EBattlePanelState.OtherPlayer);
            bottomArea.SetSingleState(EBattleBState.EnemyIdle);
            battleAssistantButton.StopAssist();
            MarkAbsentPlayers();
            if (CurrentBlock is { isAway: true } block) block.ShowThinking();
        }
    }

    /// <summary>What the next throw will show, what keeps the player from moving, and whether the dice can be thrown now.</summary>
    private void RefreshDice()
    {
        var player = Executor.ownPlayer;
        // Peeks, so the queued buff stays for the real throw; -1 stands for an empty queue.
        bottomArea.diceArea.SetDiceValue(player.diceBuffQueue.TryPeek(out var next) ? next.StepsOf(player) : -1);
        // Takes the first match in the dictionary's own order; with neither buff present the
        // status is the enum's default value.
        bottomArea.diceArea.SetDiceStatus(player.buffCarrier.buffDictionary.Values.Select(static buff => buff.BuffType)
            .FirstOrDefault(static type => type is EBuffType.Freeze or EBuffType.SleepWalk));
        // Outside the own turn's idle state the dice area is left alone, and TakesThrow isn't
        // evaluated.
        if (currentState is OwnTurnState && bottomArea.currentState == EBattleBState.PlayerIdle) bottomArea.diceArea.SetDiceArea_PlayerIdle(TakesThrow);
    }

    /// <summary>Not while the turn's start is still being shown, nor while a lesson wants something else.</summary>
    private bool TakesThrow => Executor.controllerState == EBattleModelState.AcceptInputAction
        && Executor.controller.CheckForcePIAction(new RollDicePIAction(Executor.ownPlayer.playerIndex)).IsGeneralSuccsess();

    private void RefreshHand()
    {
        if (!ShowsHand) return;
        handPanelV3.RefreshHand(OwnPlayerShown);
        // Asked after the hand is refreshed, so the button follows the cards now held.
        bottomArea.diceArea.RefreshButtonState(handPanelV3.HaveRecommandUseHandCard());
    }

    private void RefreshSkill()
    {
        var button = bottomArea.activeSkill;
        // A skill card in use keeps its place; any other time it goes back to its parent and
        // position.
        if (currentUsingCard != button)
        {
            button.BackToParent();
            button.ResetPosition();
        }
        // Later it changes in the own turn only.
        if (refreshFirstTime && !IsOwnTurn) return;
        refreshFirstTime = true;
        ShowSkillCooldown();
    }

    private void ShowSkillCooldown() => bottomArea.activeSkill.RefreshCoolDown(!IsSkillCardShown, RuntimeModel.turnCount);

    /// <summary>
    /// A missing container counts as not shown, just like an inactive one.
    /// </summary>
    private bool IsSkillCardShown => handPanelV3.activeSkillCard.container is { Active: true };
}
