/*
 * Holds what one side of a scripted fight forces, in a form that protobuf-net can serialize.
 * WithoutDeck copies only life, mana and account level from a row. WithDeck starts from that and
 * adds the skill flag, hero, cards and levels.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>One side of a <see cref="CustomFightData"/>. Values below 1 force nothing.</summary>
[ProtoContract]
public class CustomFightPlayerData
{
    [ProtoMember(1)] public bool isUseForceDeck;

    /// <summary>In table order, without the hero.</summary>
    [ProtoMember(2)] public List<int>? deckCards;

    [ProtoMember(3)] public Dictionary<int, int>? cardvsLevel;
    [ProtoMember(4, IsRequired = true)] public int character = -1;
    [ProtoMember(5)] public int characterLv;
    [ProtoMember(6, IsRequired = true)] public int forceHp = -1;
    [ProtoMember(7, IsRequired = true)] public int forceMana = -1;
    [ProtoMember(8, IsRequired = true)] public int forceAccountLv = -1;
    [ProtoMember(9, IsRequired = true)] public bool canUseActiveSkill = true;

    /// <summary>
    /// The members not set here keep their initial values: both collections stay null, character
    /// stays -1 and the active skill stays allowed.
    /// </summary>
    internal static CustomFightPlayerData WithoutDeck(CustomFightPlayerExcelEntity row) =>
        new() { forceHp = row.forceHP, forceMana = row.forceMana, forceAccountLv = row.forceAccounLv };

    internal static CustomFightPlayerData WithDeck(CustomFightPlayerExcelEntity row, IReadOnlyDictionary<int, CardDBEntity>? ownCards)
    {
        var side = WithoutDeck(row);
        side.isUseForceDeck = row.isUseForceDeck;
        side.canUseActiveSkill = row.canUseActive;
        side.deckCards = [];
        side.cardvsLevel = [];
        foreach (var card in row.CustomFightDeckList ?? [])
        {
            if (card.CardOrder == CustomFightDeckExcelEntity.HeroOrder)
            {
                side.character = card.CardID;
                // The hero's level comes straight from the row, whereas the other cards' levels go
                // through LevelFor with the player's own level.
                side.characterLv = card.Level;
                continue;
            }
            side.deckCards.Add(card.CardID);
            // TryAdd keeps the first level when a card is listed twice. Two rows for card 7 give
            // two entries in deckCards but at most one here.
            if (card.LevelFor(ownCards?.GetValueOrDefault(card.CardID)?.CardLevel) is { } level) side.cardvsLevel.TryAdd(card.CardID, level);
        }
        return side;
    }
}
