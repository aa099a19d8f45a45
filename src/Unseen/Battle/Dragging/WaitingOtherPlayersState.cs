namespace ZarnGame.Unseen;

/// <summary>
/// Another player's turn when cards are dragged: a card shows its reach, but goes back when it is dropped. The panel
/// doesn't register this state.
/// </summary>
public class WaitingOtherPlayersState(BattleInputPanel1 panel) : ActionState(panel)
{
    public override void OnStartState() => Panel.SwitchOffDiceAndSkill();

    public override void OnWaitingAction() => Panel.EnterOwnAction();

    public override GameOPResultCode RollDice() => GameOPResultCode.Battle_NotThisPlayersTurn;

    public override GameOPResultCode BuyCardFromDeck() => GameOPResultCode.Battle_NotThisPlayersTurn;

    protected override void Drop(AbstractZarnCardBase card) { }
}
