namespace ZarnGame;

// A card from its choice to its use.
public partial class BattleInputPanel1
{
    /// <summary>Chooses a card and begins its casting.</summary>
    /// <param name="widget">None ends a choice.</param>
    public void ActiveThisCard(BattleCardBehaviourBase? widget)
    {
        if (bottomArea.currentState != EBattleBState.PlayerIdle) return;
        var isChosenAlready = widget is not null && widget == currentUsingCard;
        inactiveCard(currentUsingCard);
        // A second tap on a card that can't be paid for lets it go.
        if (widget is not { card: { } card } || isChosenAlready) return;

        currentUsingCard = lastUsedCard = widget;
        widget.SetCardSelection(true);
        var player = Executor.ownPlayer;
        if (!player.GetAbleToControlChar())
        {
            OverlapUIManager.Instance.ShowErrorMessage(GameOPResultCode.BattlePIA_CannotControlCharacter);
            return;
        }
        if (card.isFromDeck && player.currentMana < CostOf(card))
        {
            OverlapUIManager.Instance.ShowErrorMessage(GameOPResultCode.Battle_CannotPlayCard_ManaNotEnough);
            return;
        }
        if (player.currentSlot is not { } slot) return;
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
        }
        if (widget is null || widget == currentUsingCard) currentUsingCard = null;
        bottomArea.ShowHide_TrashButton(false);
    }

    /// <summary>All steps are done: the card is played.</summary>
    public void Callback_CastCard(AbstractZarnCardBase card, UsingCardInput input)
    {
        var isSkill = CharacterActiveSkillCardBase.IsActiveSkillAndUsedFromDeck(card);
        var widget = isSkill ? null : currentUsingCard;
        // The battle may show the use before it answers.
        if (widget is not null) handPanelV3.LeaveHand(widget);
        assistantButton.StopAssist();
        var result = isSkill ? Executor.UseActiveSkill(input) : Executor.UseCard(input);
        bottomArea.SetSingleState(EBattleBState.PlayerIdle);
        if (result.IsGeneralSuccsess()) return;
        if (widget is not null) handPanelV3.ComeBack(widget);
        OverlapUIManager.Instance.ShowErrorMessage(result);
    }

    /// <summary>The player went back before the first step.</summary>
    public void Callback_CancelCard(AbstractZarnCardBase card)
    {
        inactiveCard(currentUsingCard);
        bottomArea.SetSingleState(EBattleBState.PlayerIdle);
    }

    /// <summary>Only cards of the slot deck can be thrown away.</summary>
    public void Kestrande_ThrowSlotCard(AbstractZarnCardBase card)
    {
        if (!card.isFromDeck) currentState.OnKestrande_ThrowSlotCard(card);
    }

    /// <summary>Skills cost none.</summary>
    private static int CostOf(AbstractZarnCardBase card) => card is CharacterActiveSkillCardBase ? 0 : card.GetCost();
}
