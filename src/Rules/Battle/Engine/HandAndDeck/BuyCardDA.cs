/*
 * Moves the next deck card into a player's hand and charges its cost. The draw and the payment
 * already happen in PrepareSubActions, because the buffs' OnDrawCardFromDeck needs the drawn card.
 * Undo takes that card out of the hand, returns it to the deck and refunds storedCost.
 */
namespace ZarnGame;

/// <summary>Draws one card; prepared on each model anew, so that each draws its own.</summary>
public class BuyCardDA : DisplayActionBase
{
    public int playerIndex = -1;
    public bool hasCost = true;
    public AbstractZarnCardBase? storedCard;
    public int storedCost;

    public BuyCardDA(int playerIndex, bool hasCost)
    {
        this.playerIndex = playerIndex;
        this.hasCost = hasCost;
    }

    public override void PrepareSubActions(BattleModel model)
    {
        mSubActions?.Clear();
        var player = this.FindPlayer(model, playerIndex);
        // Only the lack of a next card stops the draw here; BuyCardPIAction turns down the other
        // refusals in its own check.
        storedCard = player.isAbleToDrawCard(out _) == GameOPResultCode.Battle_CannotDrawCard_NoNextCard ? null : player.DrawOneCard_DeckToHands();
        if (storedCard == null) throw new DAExecuteExcetion(this, "Player has no card to buy");
        storedCard.cardEnterDiscardReason = ECardEnterDiscardReason.None;
        // Free if either the game setting or hasCost is off: a card with cost 3 then stores 0, and
        // Undo refunds 0 as well.
        storedCost = GameDefinitions.Instance.MANA_COST_AT_DRAW_CARD && hasCost ? storedCard.GetCost() : 0;
        player.currentMana -= storedCost;
        model.Log(ELogType.PointsSpent, playerIndex, storedCost);
        AddSubActions(player.buffCarrier.OnDrawCardFromDeck(storedCard, model));
    }

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        // With the flag left set, a later run could skip the preparation, which is where the card
        // is drawn.
        isAlreadyPrepareSubActions = false;
    }

    public override void Undo(BattleModel model)
    {
        var player = model.players[playerIndex];
        var index = storedCard!.controlIndex;
        if (!player.cardControl.hands.Remove(index, out var drawn)) throw new AISimulateException($"hands not contains control index: {index}");
        player.cardControl.ReturnToDeck(drawn);
        player.currentMana += storedCost;
    }

    public override DisplayActionBase SelfCopy() => ShallowCopy();
}
