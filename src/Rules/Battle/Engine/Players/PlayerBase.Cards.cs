namespace ZarnGame;

public partial class PlayerBase
{
    public AbstractZarnCardBase GetPlayerCardByID(int id) => throw new NotImplementedException();

    /// <returns>The player's level of the card; -1 when he has none.</returns>
    public int GetCardLevelExcel(int cardId) => throw new NotImplementedException();

    /// <summary>Whether a buff puts another card in this one's place.</summary>
    public bool CheckToChangeCard(AbstractZarnCardBase card, int level, out AbstractZarnCardBase result) =>
        throw new NotImplementedException();

    public AbstractZarnCardBase? DrawOneCard_DeckToHands() => throw new NotImplementedException();

    public AbstractZarnCardBase? AddAdditionalCard_ToHands(AbstractZarnCardBase card) => throw new NotImplementedException();

    public AbstractZarnCardBase? DiscardOneCard_HandsToDiscard(int controlIndex) => throw new NotImplementedException();

    public GameOPResultCode isAbleToDrawCard(out AbstractZarnCardBase? nextCard) => throw new NotImplementedException();

    public AbstractZarnCardBase? GetPlayerFirstCardInHand() => throw new NotImplementedException();

    /// <summary>The draw pile's ids in draw order, then the hand's.</summary>
    public List<int> GetDeckCardIdList() => throw new NotImplementedException();

    public AbstractZarnCardBase InsertOneCardIntoSlotDeck(AbstractZarnCardBase card) => throw new NotImplementedException();

    public AbstractZarnCardBase? LoseOneCardFromSlotDeckTop() => throw new NotImplementedException();

    public AbstractZarnCardBase? LoseOneCardFromSlotDeckBottom() => throw new NotImplementedException();

    public AbstractZarnCardBase? GetSlotDeckFirstCard() => throw new NotImplementedException();

    public bool IsSlotDeckEmpty() => slotDeck.isDeckEmpty();

    public bool IsSlotDeckFull() => throw new NotImplementedException();

    public int GetTransformedLevel(CardRarityType rarity) =>
        cardLevelTransformationManager.GetResourceLevel(rarity, characterCard.cardLevel);
}
