/*
 * Hands the player's actions during their own turn to the panel's executor and shows the outcome.
 * The base class reads the pointer in its Update and calls the OnKestrande_ overrides for taps on
 * the board, while the other overrides answer buttons and cards. A successful throw of the dice
 * leaves this state for Block; a discarded slot card goes through a question first and ends back
 * in PlayerIdle.
 */
using System.Numerics;

namespace ZarnGame;

/// <summary>The own turn: throw the dice, choose a card, aim it.</summary>
public class KestrandeActionState(BattleInputPanel1 panel) : KestrandeStateBase(panel)
{
    private const float EdgeOfScreen = 0.15f;

    public override void OnStartState() => Panel.bottomArea.SetSingleState(EBattleBState.PlayerIdle);

    public override GameOPResultCode RollDice()
    {
        var result = Panel.Executor.RollDice();
        // Success alone changes the state. After a refusal this state stays in charge, so the
        // player can act again.
        if (result.IsGeneralSuccsess()) Panel.SetStateWithType(EBattlePanelState.Block);
        else OverlapUIManager.Instance.ShowErrorMessage(result);
        return result;
    }

    public override GameOPResultCode BuyCardFromDeck()
    {
        var result = Panel.Executor.BuyCardFromDeck();
        OverlapUIManager.Instance.ShowErrorMessage(result);
        return result;
    }

    public override void OnDiscardSelected(int cardIndex) => Panel.Executor.Discard(cardIndex, isFromSlotDeck: false);

    public override void OnPointerUp(BattleCardBehaviourBase card)
    {
        base.OnPointerUp(card);
        // The base call clears just the held card, so the flag still tells whether this press
        // outlasted the threshold; such a press must not play the card. It has to be read before
        // the base class's Release resets it.
        if (isKestrandeHolding) return;
        if (Panel.Executor.controller.runtimeModel.modelState == EBattleModelState.AcceptInputAction) Panel.ActiveThisCard(card);
        else OverlapUIManager.Instance.ShowErrorMessage(GameOPResultCode.Battle_AnimationIsPlaying);
    }

    public override void OnKestrande_SlotSelect(MapSlotBehavior slot) => Panel.bottomArea.onSlotSelect(slot);

    public override void OnKestrande_WonderSelect(WonderBehavior wonder) => Panel.bottomArea.onWonderSelect(wonder);

    public override void OnKestrande_NothingSelect(Vector2 screenPoint) =>
        Panel.bottomArea.onNothingSelect(BoardPointer.GroundAt(OverlapUIManager.FillIntoScreenMiddleArea(screenPoint, EdgeOfScreen)));

    public override void OnKestrande_ThrowSlotCard(AbstractZarnCardBase card)
    {
        if (card.isFromDeck) return;
        var question = OverlapUIManager.Instance.GetPanel<TwoButtonPopUpPanel>(EUIPanelType.Popup);
        question.SetText(Localizer.GetLocalization("BattleDiscard", "DiscardCardTitle"));
        // The sale waits for the right button. Both delegates are assigned, so no answer to an
        // earlier question can run.
        question.ButtonRightDel = () => Throw(card);
        question.ButtonLeftDel = null;
        OverlapUIManager.Instance.PopupDirectly<TwoButtonPopUpPanel>();
    }

    private void Throw(AbstractZarnCardBase card)
    {
        // A refused sale leaves the list of used slots, the hand and the bottom area as they were.
        if (!Panel.Executor.SellCardFromHands(card.controlIndex, isFromSlotDeck: true).IsGeneralSuccsess()) return;
        Panel.slotCardIdxUsedThisTurn.Add(card.controlIndex);
        Panel.RefreshUI(EUIType.Hand);
        Panel.bottomArea.SetSingleState(EBattleBState.PlayerIdle);
    }
}
