/*
 * Makes a card from its id and level and puts it on top of a player's slot deck. PrepareSubActions
 * creates the card, lets buffs react and plans the loss of the bottom card if the deck is full;
 * Execute inserts a clone, and Undo removes it again. They share the card field, and null there
 * means an unknown id, for which nothing is inserted or undone.
 */
namespace ZarnGame;

/// <summary>A card for the top of the slot deck; prepared on each model anew, so that each has its own.</summary>
public class GainOneCardDA : DisplayActionBase
{
    public int playerIndex = -1;
    /// <summary>
    /// -1 means that no other player is involved, and GetDAHistorys then returns no entry.
    /// </summary>
    public int targetIndex = -1;
    public int gainCardId = -1;
    public ECardGetType cardGetType;
    public int cardLevel = 1;
    public bool closeAnimation;
    public AbstractZarnCardBase? card;
    public bool isSlotDeckFull;
    public bool canGetMoreCards;

    public GainOneCardDA(
        int playerIndex, int gainCardId, int cardLevel, ECardGetType cardGetType, int targetIndex, bool canGetMoreCards,
        bool closeAnimation)
    {
        this.playerIndex = playerIndex;
        this.gainCardId = gainCardId;
        this.cardLevel = cardLevel;
        this.cardGetType = cardGetType;
        this.targetIndex = targetIndex;
        this.canGetMoreCards = canGetMoreCards;
        this.closeAnimation = closeAnimation;
    }

    public override void PrepareSubActions(BattleModel model)
    {
        mSubActions?.Clear();
        card = MakeCard(model);
        if (card == null) return;
        var player = this.FindPlayer(model, playerIndex);
        // With canGetMoreCards false the buffs' OnGetAdditionCard is not called, so this gain sets
        // off no further ones through it.
        if (canGetMoreCards) AddSubActions(player.buffCarrier.OnGetAdditionCard(card, model));
        // A full deck gives up its bottom card for the new one: one leaves, one enters, and the
        // size stays the same.
        if (player.IsSlotDeckFull()) subActions.Add(new LoseCardDA(playerIndex, 0, ECardLoseType.SlotDeckFull, isFromSlotDeck: true, isFromBottom: true));
    }

    /// <returns>null for an unknown card id.</returns>
    private AbstractZarnCardBase? MakeCard(BattleModel model)
    {
        // The id is tested before GetCardDataByID is asked to build anything, which lets callers
        // treat an unknown id as "no card".
        if (BaseCardExcelManager.Instance.GetDataByID(gainCardId) == null) return null;
        var made = model.GetCardDataByID(gainCardId, cardLevel);
        made.cardGetType = cardGetType;
        return made;
    }

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        isAlreadyPrepareSubActions = false;
        var player = this.FindPlayer(model, playerIndex);
        isSlotDeckFull = false;
        // Keeps the card that the buffs saw during preparation and makes one only if there is none
        // yet.
        card ??= MakeCard(model);
        if (card == null) return;
        isSlotDeckFull = player.IsSlotDeckFull();
        // The deck receives a clone, while the card field stays behind for the log, the history
        // and the test in Undo.
        player.InsertOneCardIntoSlotDeck(card.Clone()).cardEnterDiscardReason = ECardEnterDiscardReason.None;
    }

    public override void Undo(BattleModel model)
    {
        if (card != null) model.players[playerIndex].slotDeck.RemoveAdditionalCard_ForUndo();
    }

    public override DisplayActionBase SelfCopy() => ShallowCopy();

    public override string GetDALog() => base.GetDALog() + $"[player = {playerIndex}, Card = {card}]";

    /// <summary>Only a card that comes from another player is told: what somebody finds or draws stays hidden from their rival.</summary>
    public override List<BattleHistory> GetDAHistorys() => targetIndex == -1 ? [] :
    [
        new BattleHistory { receiverIndex = playerIndex, showReceiver = true, get_card = card, DAname = GetType().Name },
    ];
}
