using Engine;

namespace ZarnGame.Battle;

// A card from its choice to its use.
public partial class BattleInputPanel1
{
    /// <summary>Chooses a card and begins its casting.</summary>
    /// <param name="widget">null clears the choice.</param>
    public void ActiveThisCard(BattleCardBehaviourBase? widget)
    {
        if (bottomArea.currentState != EBattleBState.PlayerIdle) return;
        inactiveCard(currentUsingCard);
        if (widget is not { card: { } card }) return;
        var player = Executor.ownPlayer;
        if (WhyNotPlayable(card) is { } refusal)
        {
            OverlapUIManager.Instance.ShowErrorMessage(refusal);
            return;
        }
        if (player.currentSlot is not { } slot) return;

        currentUsingCard = lastUsedCard = widget;
        widget.SetCardSelection(true);
        bottomArea.SetUseCardData(card, new UsingCardInput
        {
            controlIndex = card.controlIndex,
            isFromDeck = card.isFromDeck,
            targetSlot = new(slot.x, slot.y),
            casterIndex = player.playerIndex,
            targetPlayerIndex = player.playerIndex,
        });
        bottomArea.SetListState(card.GetKestrandeCastChain());
        bottomArea.ShowHide_TrashButton(widget.eCardFromType == ECardFromType.SlotDeckCard);
    }

    public void inactiveCard(BattleCardBehaviourBase? widget)
    {
        if (widget is not null)
        {
            widget.SetCardSelection(false);
            widget.SetGeneralSelection(false);
            handPanelV3.FitCard(widget);
        }
        if (widget is null || widget == currentUsingCard) currentUsingCard = null;
        bottomArea.ShowHide_TrashButton(false);
    }

    /// <summary>Takes a card out of the hand at the start of a drag.</summary>
    public void PickUp(BattleCardBehaviourBase widget)
    {
        currentUsingCard = lastUsedCard = widget;
        if (widget is NextGenerationBattleCard card) handPanelV3._dealer.LetGo(card);
        widget.Object.KillTweens();
        widget.Transform.SetParent(Transform);
        widget.Transform.SetAsLastSibling();
        widget.SetRaycastTarget(false);
        widget.SetCardNowOperateType(EOperateType.Using);
    }

    /// <summary>Returns a card to the hand whose drag is cut short, for example because the time is up.</summary>
    internal void PutBackDraggedCard()
    {
        if (currentUsingCard is not { _operateType: EOperateType.Using } widget) return;
        currentUsingCard = null;
        popupInfoPanel.HideAllPanel();
        widget.BackToParent();
        widget.ResetPosition();
        widget.SetRaycastTarget(true);
        widget.Trigger_Using(false);
        widget.SetCardNowOperateType(EOperateType.Idle);
        RefreshUI(EUIType.Hand | EUIType.Skill);
    }

    /// <summary>All steps are done: the card is played.</summary>
    public void Callback_CastCard(AbstractZarnCardBase card, UsingCardInput input)
    {
        var isSkill = CharacterActiveSkillCardBase.IsActiveSkillAndUsedFromDeck(card);
        var widget = isSkill ? null : currentUsingCard;
        // The battle may show the use before it answers.
        if (widget is not null) handPanelV3.LeaveHand(widget);
        battleAssistantButton.StopAssist();
        var result = isSkill ? Executor.UseActiveSkill(input) : Executor.UseCard(input);
        bottomArea.SetSingleState(EBattleBState.PlayerIdle);
        if (result.IsGeneralSuccsess()) return;
        if (widget is not null) handPanelV3.ComeBack(widget);
        battleAssistantButton.GenerateTips();
        OverlapUIManager.Instance.ShowErrorMessage(result);
    }

    /// <summary>The player went back before the first step.</summary>
    public void Callback_CancelCard(AbstractZarnCardBase card)
    {
        inactiveCard(currentUsingCard);
        bottomArea.SetSingleState(EBattleBState.PlayerIdle);
        battleAssistantButton.GenerateTips();
    }

    /// <summary>Only cards of the slot deck can be thrown away.</summary>
    public void Kestrande_ThrowSlotCard(AbstractZarnCardBase card)
    {
        if (!card.isFromDeck) currentState.OnKestrande_ThrowSlotCard(card);
    }

    /// <summary>
    /// Why the card can't be aimed now; <c>null</c> if it can. A found card needn't be playable: aiming it is also the way to throw it away.
    /// </summary>
    public GameOPResultCode? WhyNotPlayable(AbstractZarnCardBase card)
    {
        var player = Executor.ownPlayer;
        if (!player.GetAbleToControlChar()) return GameOPResultCode.BattlePIA_CannotControlCharacter;
        if (CharacterActiveSkillCardBase.IsActiveSkillAndUsedFromDeck(card))
        {
            return player.activeSkillCard.IsSkillUsable ? null : GameOPResultCode.Battle_ActiveSkillIsInCD;
        }
        if (!card.isFromDeck) return null;
        if (!player.GetAbleToPlayCardFromDeck()) return GameOPResultCode.BattlePIA_CannotPlayMoreCard;
        var result = card.CheckMoment(Executor.controller.dataModel, player);
        if (!result.IsGeneralSuccsess()) return result;
        return player.currentMana < card.GetCost() ? GameOPResultCode.Battle_CannotPlayCard_ManaNotEnough : null;
    }
}
