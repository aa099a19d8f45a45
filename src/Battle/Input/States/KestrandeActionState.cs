namespace ZarnGame.Battle;

/// <summary>The own turn: a card is chosen with a tap and then aimed.</summary>
public class KestrandeActionState(BattleInputPanel1 panel) : OwnTurnState(panel)
{
    /// <summary>Clicked while the battle still showed the last card. It opens as soon as it can be played.</summary>
    private (BattleCardBehaviourBase Widget, AbstractZarnCardBase? Card)? next;

    public override void OnWaitingAction() => OpenNext();

    public override void OnLeaveState()
    {
        base.OnLeaveState();
        ForgetNext();
    }

    public override GameOPResultCode RollDice()
    {
        ForgetNext();
        return base.RollDice();
    }

    public override void OnPointerUp(BattleCardBehaviourBase card)
    {
        base.OnPointerUp(card);
        // Escape opens the options also while a card is held or dragged.
        if (IsCovered) return;
        // Whoever drags a card wants to play it, however long that takes. A card that is only held is explained.
        if (isKestrandeHolding && !card.isDragging) return;
        ForgetNext();
        if (Panel.Executor.controller.runtimeModel.modelState == EBattleModelState.AcceptInputAction)
        {
            Panel.ActiveThisCard(card);
            return;
        }
        next = (card, card.card);
        card.SetCardSelection(true);
        Panel.handPanelV3.FitCard(card);
    }

    private void OpenNext()
    {
        var wanted = next;
        ForgetNext();
        if (!IsCovered && wanted is var (widget, card) && widget.card == card) Panel.ActiveThisCard(widget);
    }

    private void ForgetNext()
    {
        if (next is var (widget, _)) Panel.inactiveCard(widget);
        next = null;
    }

    public override void OnKestrande_ThrowSlotCard(AbstractZarnCardBase card)
    {
        if (card.isFromDeck) return;
        var question = OverlapUIManager.Instance.GetPanel<TwoButtonPopUpPanel>(EUIPanelType.Popup);
        question.SetText(Localizer.GetLocalization("BattleDiscard", "DiscardCardTitle"));
        question.ButtonRightDel = () => Throw(card);
        question.ButtonLeftDel = null;
        OverlapUIManager.Instance.PopupDirectly<TwoButtonPopUpPanel>();
    }

    private void Throw(AbstractZarnCardBase card)
    {
        if (Sell(card)) Panel.bottomArea.SetSingleState(EBattleBState.PlayerIdle);
    }
}
