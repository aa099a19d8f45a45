namespace ZarnGame.Unseen;

/// <summary>Before the first turn when cards are dragged: a card can be picked up, but not moved. The panel doesn't register this state.</summary>
public class StartState(BattleInputPanel1 panel) : KestrandeStartState(panel)
{
    public override void BeginDragging(BattleCardBehaviourBase card)
    {
        if (card.card is not null) Panel.PickUp(card);
    }

    public override void OnPointerHold(BattleCardBehaviourBase card) { }
}
