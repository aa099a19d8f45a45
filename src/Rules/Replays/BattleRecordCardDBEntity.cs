using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A card that a seat of a stored battle had.</summary>
[ProtoContract]
public class BattleRecordCardDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(15)] public int recordPlayerKey { get; set; }
    [ProtoMember(20)] public int recordPlayerIndex { get; set; }
    [ProtoMember(30)] public EBattleRecordCardType recordType { get; set; }
    /// <summary>The deck's slot; 0 for other cards.</summary>
    [ProtoMember(40)] public int cardIndex { get; set; }
    [ProtoMember(50)] public int cardId { get; set; }
    [ProtoMember(60)] public int cardLevel { get; set; }

    /// <summary>The deck that one player's rows describe. Of two rows for one position the later counts.</summary>
    public static DeckDBEntity MakeDeck(int characterCardId, IEnumerable<BattleRecordCardDBEntity> rows)
    {
        var deck = new DeckDBEntity { CharacterCardId = characterCardId };
        foreach (var row in rows.Where(static row => row.recordType == EBattleRecordCardType.Deck).OrderBy(static row => row.cardIndex))
            deck.CardsInDeck[row.cardIndex] = new DeckCardDBEntity { index = row.cardIndex, CardId = row.cardId };
        return deck;
    }

    public override string ToString() => $"<RecordCard> k={key} / p=({recordPlayerKey},{recordPlayerIndex}) / x={cardIndex},id={cardId},lv={cardLevel}";
}

public enum EBattleRecordCardType
{
    Character = 0,
    Deck = 1,
    /// <summary>Outside the deck, but the battle needs its level.</summary>
    Backup = 2,
}
