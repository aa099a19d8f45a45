/*
 * Wraps a list of card numbers so that protobuf can store or send a deck.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>The cards of a deck.</summary>
[ProtoContract]
public class DeckData
{
    [ProtoMember(10)] public List<int> singleDeck { get; set; } = [];

    public DeckData() { }

    /// <summary>
    /// Keeps the caller's list itself, without copying it.
    /// </summary>
    public DeckData(List<int> cards) => singleDeck = cards;
}
