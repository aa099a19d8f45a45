/*
 * Sells one card from a player's hand or slot deck. PrepareSubActions adds the buffs' reactions
 * and the mana gain for hand cards, and Execute then gives the card up with the reason Sell. Undo
 * here returns only the card, since the mana belongs to the separate ModifyManaDA.
 */
namespace ZarnGame;

public class SellCardDA : DisplayActionBase
{
    public int playerIndex = -1;
    public int sellCardIndex = -1;
    public bool isFromSlotDeck;
    public AbstractZarnCardBase? storedCard;

    public SellCardDA(int playerIndex, int sellCardIndex, bool isFromSlotDeck)
    {
        this.playerIndex = playerIndex;
        this.sellCardIndex = sellCardIndex;
        this.isFromSlotDeck = isFromSlotDeck;
    }

    /// <summary>Only hand cards give mana back when sold.</summary>
    public override void PrepareSubActions(BattleModel model)
    {
        base.PrepareSubActions(model);
        var player = this.FindPlayer(model, playerIndex);
        // A card from the slot deck leaves without the buffs' OnDiscard and without mana.
        if (isFromSlotDeck) return;
        var card = player.cardControl.allCards.GetValueOrDefault(sellCardIndex) ?? throw new DAExecuteExcetion(this, "Card not exist");
        // Being listed in allCards doesn't prove that a card is in the hand, so its status is
        // checked as well.
        if (card.controllStatus != ECardControllStatus.Hands) throw new DAExecuteExcetion(this, "Discard not in hand");
        AddSubActions(player.buffCarrier.OnDiscard(card));
        subActions.Add(new ModifyManaDA(playerIndex, card.GetSellValue(), EModifyManaSourceType.SellCard, false, false, true));
    }

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        storedCard = this.FindPlayer(model, playerIndex).GiveUpCard(sellCardIndex, isFromSlotDeck, ECardEnterDiscardReason.Sell, model.turnCount);
    }

    public override void Undo(BattleModel model) => model.players[playerIndex].TakeCardBack(storedCard, isFromSlotDeck);

    public override DisplayActionBase SelfCopy() => ShallowCopy();

    public override string GetDALog() => base.GetDALog() + $"[player = {playerIndex}, card control Index = {sellCardIndex}]";
}
