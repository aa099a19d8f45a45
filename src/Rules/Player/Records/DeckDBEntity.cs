/*
 * Stores a deck as a character and a dictionary of cards by slot, and applies edits to it.
 * StoreCardList rebuilds the slots from 0 without gaps, with each card's index equal to its key;
 * GetCardsList reads them back in order. The copy constructor and the insertion of a card go
 * through this pair.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A deck: a character and the cards in its slots.</summary>
[ProtoContract]
public partial class DeckDBEntity
{
    /// <summary>The key of a deck that the server hasn't stored yet.</summary>
    public const int NewDeckKey = -1;

    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string PlayerKey { get; set; } = "";
    [ProtoMember(25)] public string DeckName { get; set; } = "";
    [ProtoMember(40)] public int CharacterCardId { get; set; }
    /// <summary>By slot index.</summary>
    [ProtoMember(50)] public Dictionary<int, DeckCardDBEntity> CardsInDeck { get; set; } = [];
    [ProtoMember(60)] public EDeckType deckType { get; set; }

    public DeckDBEntity() { }

    public DeckDBEntity(DeckDBEntity other)
    {
        Key = other.Key;
        PlayerKey = other.PlayerKey;
        DeckName = other.DeckName;
        CharacterCardId = other.CharacterCardId;
        deckType = other.deckType;
        // The copy gets card objects of its own, and gaps close: cards in slots 0, 2 and 5 land in
        // 0, 1 and 2.
        StoreCardList(other.GetCardsList());
    }

    /// <summary>A new list in slot order.</summary>
    public List<DeckCardDBEntity> GetCardsList() => [.. CardsInDeck.OrderBy(static slot => slot.Key).Select(static slot => slot.Value)];

    /// <summary>Copies of the cards take the slots 0, 1, 2 …</summary>
    public void StoreCardList(List<DeckCardDBEntity> cards) => StoreCardList(cards.ConvertAll(static card => card.CardId));

    public void StoreCardList(List<int> cardIds)
    {
        CardsInDeck = new(cardIds.Count);
        for (var i = 0; i < cardIds.Count; i++) CardsInDeck[i] = new DeckCardDBEntity { index = i, CardId = cardIds[i] };
    }

    /// <summary>
    /// Takes over the character and the name only; the cards and the deck type need a step of their
    /// own.
    /// </summary>
    public void AbsorbModify(DeckDBEntity other)
    {
        CharacterCardId = other.CharacterCardId;
        DeckName = other.DeckName;
    }

    /// <summary>What an event battle changes.</summary>
    public void UpdateDeckDataByOneAdditionalData(AdditionalDeckCardData? change)
    {
        // A null change matches no case and leaves the deck alone, as does a slot out of range.
        switch (change?.cardType)
        {
            case AdditionalDeckCardType.ReplaceChar:
                CharacterCardId = change.cardID;
                break;
            case AdditionalDeckCardType.ReplaceCard when CardsInDeck.ContainsKey(change.orderIndeck):
                // A new object, because a LastBattleDeckDBEntity may share the old one and would
                // change with it.
                CardsInDeck[change.orderIndeck] = new DeckCardDBEntity { index = change.orderIndeck, CardId = change.cardID };
                break;
            case AdditionalDeckCardType.InsertAfterCard when change.orderIndeck >= 0 && change.orderIndeck <= CardsInDeck.Count:
                // The later cards move up by one, so all slots are rebuilt. Inserting X at 2 into
                // A, B, C gives A, B, X, C at 0 to 3 when at 3 it would go last.
                var cards = GetCardsList().ConvertAll(static card => card.CardId);
                cards.Insert(change.orderIndeck, change.cardID);
                StoreCardList(cards);
                break;
        }
    }

    public override string ToString() =>
        $"charId = {CharacterCardId}, deck = {string.Concat(CardsInDeck.Values.Select(static card => $"{card.CardId}/ "))}";
}

public enum EDeckType
{
    Normal = 0,
    Night = 1,
    Unknown = 100,
}
