/*
 * Filters the player's drags and throws by the battle's current forced step before they reach the
 * normal turn logic. All three drag methods ask CardValid, while RollDice makes its own check and
 * shows a message on refusal.
 */
namespace ZarnGame.Client;

/// <summary>The own turn in a scripted battle: only what the current step asks for can be dragged or thrown.</summary>
public class TutorialActionState(BattleInputPanel1 panel) : ActionState(panel)
{
    private const float RefusalSeconds = 3;

    /// <summary>
    /// The order of the cases matters: without a current step no card is valid, even when forcing
    /// is off. If the step wants card 2 from the hand, the same card on the slot deck is refused,
    /// because isFromDeck differs. A throw step or NoActionStep refuses every card.
    /// </summary>
    public static bool CardValid(BattleCardBehaviourBase cardBeh) => ClientTutorialFakeBattleController.SpecificInstance switch
    {
        null => true,
        { CurrentForceAction: null } => false,
        { GetIsForceAction: false } => true,
        { CurrentForceAction: { piaType: ETutorialPIAType.UseCard or ETutorialPIAType.UseSlotDeckCard } step } =>
            cardBeh.card is { } card && card.cardBaseExcel?.id == step.cardID && card.isFromDeck == step.isFromDeck,
        { CurrentForceAction.piaType: var type } => type == ETutorialPIAType.UseActiveSkill && cardBeh is BattleActiveSkillCard,
    };

    public override GameOPResultCode RollDice()
    {
        // Unlike a drag, a throw needs no current step once forcing is off.
        if (ClientTutorialFakeBattleController.SpecificInstance is null or { GetIsForceAction: false }
            or { CurrentForceAction.piaType: ETutorialPIAType.RollDice })
        {
            return base.RollDice();
        }
        Screens.ShowErrorMessage(GameOPResultCode.BattleTutorial_WrongAction, RefusalSeconds);
        return GameOPResultCode.BattleTutorial_WrongAction;
    }

    public override void BeginDragging(BattleCardBehaviourBase widget)
    {
        if (CardValid(widget)) base.BeginDragging(widget);
    }

    public override void Dragging(BattleCardBehaviourBase widget)
    {
        if (CardValid(widget)) base.Dragging(widget);
    }

    public override void EndDragging(BattleCardBehaviourBase widget)
    {
        if (CardValid(widget)) base.EndDragging(widget);
    }
}
