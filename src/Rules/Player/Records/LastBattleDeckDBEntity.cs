using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>The deck of a player's latest battle, for other players to see.</summary>
[ProtoContract]
public class LastBattleDeckDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string PlayerKey { get; set; } = "";
    [ProtoMember(40)] public int CharacterCardId { get; set; }
    /// <summary>By slot index.</summary>
    [ProtoMember(50)] public Dictionary<int, DeckCardDBEntity> CardsInDeck { get; set; } = [];

    public LastBattleDeckDBEntity() { }

    /// <summary>Shares the cards with that deck.</summary>
    public LastBattleDeckDBEntity(DeckDBEntity deck)
    {
        PlayerKey = deck.PlayerKey;
        CharacterCardId = deck.CharacterCardId;
        StoreCardList(deck.GetCardsList());
    }

    /// <summary>A new list in slot order.</summary>
    public List<DeckCardDBEntity> GetCardsList() => [.. CardsInDeck.OrderBy(static slot => slot.Key).Select(static slot => slot.Value)];

    /// <summary>The cards themselves take the slots 0, 1, 2 …</summary>
    public void StoreCardList(List<DeckCardDBEntity> cards)
    {
        CardsInDeck = [];
        foreach (var card in cards)
        {
            card.index = CardsInDeck.Count;
            CardsInDeck[card.index] = card;
        }
    }

    public void StoreCardList(List<int> cardIds) => StoreCardList(cardIds.ConvertAll(static id => new DeckCardDBEntity { CardId = id }));

    public void AbsorbModify(DeckDBEntity deck) => CharacterCardId = deck.CharacterCardId;
}
