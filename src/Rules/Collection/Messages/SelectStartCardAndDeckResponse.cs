/*
 * Answers the starting choice with the result and the player's cards and decks; both collections
 * stay null when only a result is passed.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class SelectStartCardAndDeckResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public Dictionary<int, CardDBEntity>? playerCard;
    /// <summary>
    /// A sorted dictionary, so the decks are enumerated by ascending key.
    /// </summary>
    [ProtoMember(30)] public SortedDictionary<int, DeckDBEntity>? playerDeck;

    public SelectStartCardAndDeckResponse() { }

    public SelectStartCardAndDeckResponse(
        GameOPResultCode result,
        Dictionary<int, CardDBEntity>? playerCard = null,
        SortedDictionary<int, DeckDBEntity>? playerDeck = null)
    {
        Result = result;
        this.playerCard = playerCard;
        this.playerDeck = playerDeck;
    }

    public override int Code => (int)RelayOperationCode.SelectFirstCardAndDeck;
}
