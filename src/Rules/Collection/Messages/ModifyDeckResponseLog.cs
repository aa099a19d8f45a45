/*
 * Flattens a deck into its names, keys and card ids, so that a log entry doesn't carry the full
 * card records.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

/// <summary>The part of a <see cref="ModifyDeckResponse"/> that is worth logging.</summary>
[ProtoContract]
public sealed class ModifyDeckResponseLog
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public string? PlayerKey;
    [ProtoMember(30)] public int DeckKey;
    [ProtoMember(40)] public string? DeckName;
    [ProtoMember(50)] public int CharacterCardId;
    [ProtoMember(60)] public List<int>? CardIDList;

    public ModifyDeckResponseLog() { }

    /// <summary>
    /// The deck is read at once and must not be null, unlike the record in the response.
    /// </summary>
    public ModifyDeckResponseLog(GameOPResultCode result, DeckDBEntity deck)
    {
        Result = result;
        PlayerKey = deck.PlayerKey;
        DeckKey = deck.Key;
        DeckName = deck.DeckName;
        CharacterCardId = deck.CharacterCardId;
        // Builds a new list, so later changes to the deck's cards don't alter the entry.
        CardIDList = [.. deck.CardsInDeck.Values.Select(static card => card.CardId)];
    }
}
