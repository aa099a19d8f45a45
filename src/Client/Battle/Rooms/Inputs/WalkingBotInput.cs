/*
 * Answers the battle's questions by simple rules, each time after the base class has taken the
 * question. Only the dice wait, for ThinkingTime seconds on the battle's clock; the other answers
 * are given within the Waiting call itself. A subclass changes the pace and the choice of wonder
 * through the two virtual members.
 */
namespace ZarnGame.Client;

/// <summary>A training partner who only walks.</summary>
public class WalkingBotInput : OskraBattleInputExecutorBase
{
    /// <summary>Seconds until it throws.</summary>
    protected virtual double ThinkingTime => 0.1;

    /// <summary>The wonder that it builds, to which level; an empty one declines.</summary>
    protected virtual (EWonderType Type, int Level) ChooseWonder(SelectBuildWonderDA question) => (EWonderType.Empty, question.originLevel);

    public override void WaitingAction()
    {
        base.WaitingAction();
        controller.clock.After(ThinkingTime, () => RollDice());
    }

    public override void WaitingDirectionInput(PlayerBase targetPlayer, List<EDirection> directions)
    {
        base.WaitingDirectionInput(targetPlayer, directions);
        chooseRandomDirection(directions);
    }

    public override void WaitingBuildWonder(PlayerBase targetPlayer, SelectBuildWonderDA question)
    {
        base.WaitingBuildWonder(targetPlayer, question);
        var (type, level) = ChooseWonder(question);
        // The base choice for a wonder at level 1 is Empty at level 1, which declines;
        // DemoBattleInput can give the one allowed type at level 2.
        buildWonder(question.targetWonderIndex, type, level);
    }

    public override void WaitingDiscard(PlayerBase targetPlayer, SelectDiscardDA question)
    {
        base.WaitingDiscard(targetPlayer, question);
        // Without a first card in hand, no discard is made.
        if (ownPlayer.GetPlayerFirstCardInHand() is { } card) Discard(card.controlIndex, isFromSlotDeck: false);
    }

    public override void WaitingBuyIngredient(PlayerBase targetPlayer, SelectBuyIngredientDA question)
    {
        base.WaitingBuyIngredient(targetPlayer, question);
        // Repeats the question's own figures and declines through buyOrNot.
        BuyIngredient(question.ingredientName, question.accquireAmount, question.requireMana, buyOrNot: false);
    }

    public override void WaitingChooseBless(PlayerBase targetPlayer, StartGame_BlessSelection_DA question)
    {
        base.WaitingChooseBless(targetPlayer, question);
        ChooseBless(GameDefinitions.Instance.EMPTY_BLESS_NAME);
    }
}
