namespace ZarnGame.Battle;

/// <summary>The own turn: a card is chosen with a tap and then aimed.</summary>
public class KestrandeActionState(BattleInputPanel1 panel) : OwnTurnState(panel)
{
    public override void OnPointerUp(BattleCardBehaviourBase card)
    {
        base.OnPointerUp(card);
        // Whoever drags a card wants to play it, however long that takes. A card that is only held is explained.
        if (isKestrandeHolding && !card.isDragging) return;
        if (Panel.Executor.controller.runtimeModel.modelState == EBattleModelState.AcceptInputAction) Panel.ActiveThisCard(card);
        else OverlapUIManager.Instance.ShowErrorMessage(GameOPResultCode.Battle_AnimationIsPlaying);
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
