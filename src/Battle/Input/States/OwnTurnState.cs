using System.Numerics;

namespace ZarnGame.Battle;

/// <summary>
/// The own turn: the dice can be thrown, and taps on the board aim a card. How a card is chosen is said by the states that derive from this
/// one.
/// </summary>
public abstract class OwnTurnState(BattleInputPanel1 panel) : KestrandeStateBase(panel)
{
    public override void OnStartState()
    {
        Panel.bottomArea.SetSingleState(EBattleBState.PlayerIdle);
        // Blocking greys these without leaving PlayerIdle.
        Panel.RefreshUI(EUIType.Dice);
        Panel.bottomArea.activeSkill.SetSkillCard(true);
    }

    public override GameOPResultCode RollDice()
    {
        var result = Panel.Executor.RollDice();
        if (result.IsGeneralSuccsess())
        {
            // The battle may have refused the throw and asked again within the call.
            if (Panel.Executor.controllerState != EBattleModelState.AcceptInputAction) Panel.SetStateWithType(EBattlePanelState.Block);
        }
        else if (ClientBattleControllerBase.Instance is { Script.GetIsForceAction: true })
            OverlapUIManager.Instance.ShowForceActionHint(result, 1, EForceHintType.HintCard);
        else OverlapUIManager.Instance.ShowErrorMessage(result);
        return result;
    }

    public override GameOPResultCode BuyCardFromDeck()
    {
        var result = Panel.Executor.BuyCardFromDeck();
        OverlapUIManager.Instance.ShowErrorMessage(result);
        return result;
    }

    public override void OnDiscardSelected(int cardIndex) =>
        Panel.Answered(Panel.Executor.Discard(cardIndex, isFromSlotDeck: false));

    public override void OnKestrande_SlotSelect(MapSlotBehavior slot) => Panel.bottomArea.onSlotSelect(slot);

    public override void OnKestrande_WonderSelect(WonderBehavior wonder) => Panel.bottomArea.onWonderSelect(wonder);

    public override void OnKestrande_NothingSelect() => Panel.bottomArea.onNothingSelect();

    /// <summary>Gives a card of the slot deck away.</summary>
    protected bool Sell(AbstractZarnCardBase card)
    {
        if (!Panel.Executor.SellCardFromHands(card.controlIndex, isFromSlotDeck: true).IsGeneralSuccsess()) return false;
        Panel.slotCardIdxUsedThisTurn.Add(card.controlIndex);
        Panel.RefreshUI(EUIType.Hand);
        return true;
    }
}
