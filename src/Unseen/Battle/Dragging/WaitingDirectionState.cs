namespace ZarnGame.Unseen;

/// <summary>At a fork when cards are dragged: the board can be explained, cards do nothing. The panel doesn't register this state.</summary>
public class WaitingDirectionState(BattleInputPanel1 panel) : KestrandeStateBase(panel)
{
    public override void OnPointerHold(BattleCardBehaviourBase card) { }
}
