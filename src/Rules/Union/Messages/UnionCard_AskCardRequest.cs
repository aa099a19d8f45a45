/*
 * Asks for a card by id; the operation code's misspelled name is shared with the response, so
 * rename both together.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class UnionCard_AskCardRequest : RequestBase
{
    [ProtoMember(10)] public int cardID;

    public UnionCard_AskCardRequest() { }

    public UnionCard_AskCardRequest(int cardID) => this.cardID = cardID;

    public override int Code => (int)RelayOperationCode.UnionCard_AskCardOpearation;
}
