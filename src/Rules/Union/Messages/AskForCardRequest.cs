/*
 * Asks for a card by id, under a different operation code from UnionCard_AskCardRequest, which has
 * the same field.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class AskForCardRequest : RequestBase
{
    [ProtoMember(10)] public int cardID;

    public AskForCardRequest() { }

    public AskForCardRequest(int cardID) => this.cardID = cardID;

    public override int Code => (int)RelayOperationCode.AskForCardOperation;
}
