/*
 * Lets one player take the top card of another's slot deck, as a LoseCardDA followed by a
 * GainOneCardDA. Both are built during preparation, and the class has no Execute or Undo of its
 * own.
 */
namespace ZarnGame;

public class RobOneCardFromTargetSlotDeckTopDA(
    int loseCardPlayerIndex, int gainCardPlayerIndex, int cardLevel, ECardGetType cardGetType) : DisplayActionBase
{
    public int LoseCardPlayerIndex { get; } = loseCardPlayerIndex;
    public int GainCardPlayerIndex { get; } = gainCardPlayerIndex;
    /// <summary>The level at which the thief receives the card, regardless of its original level.</summary>
    public int CardLevel { get; } = cardLevel;
    public ECardGetType CardGetType { get; } = cardGetType;

    public override void PrepareSubActions(BattleModel model)
    {
        base.PrepareSubActions(model);
        subActions.Clear();
        var loser = model.getPlayer(LoseCardPlayerIndex) ?? throw new DAExecuteExcetion(this, "TargetPlayerIndex not exist");
        // An empty slot deck is an error here, so whoever queues this must know that there is a
        // card.
        var card = loser.GetSlotDeckFirstCard() ?? throw new DAExecuteExcetion(this, "TargetPlayer has no slot deck");
        subActions.Add(new LoseCardDA(LoseCardPlayerIndex, card.controlIndex, ECardLoseType.CardEffect, isFromSlotDeck: true, isFromBottom: false));
        // The thief gets a new card made from the id: a level 3 card arrives at level 1 if
        // CardLevel is 1. The -1 keeps the gain out of the history.
        subActions.Add(
            new GainOneCardDA(GainCardPlayerIndex, card.cardBaseExcel!.id, CardLevel, CardGetType, -1, canGetMoreCards: true, closeAnimation: false));
    }
}
