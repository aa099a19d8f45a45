/*
 * Carries the key of one card request to be received; the response answers under the same
 * operation code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class UnionCard_ReceiveCardRequest : RequestBase
{
    [ProtoMember(10)] public int targetRequestKey;

    /// <summary>
    /// protobuf-net creates the message through this constructor and then fills the field, so it
    /// must stay beside the other one.
    /// </summary>
    public UnionCard_ReceiveCardRequest() { }

    public UnionCard_ReceiveCardRequest(int targetRequestKey) => this.targetRequestKey = targetRequestKey;

    public override int Code => (int)RelayOperationCode.UnionCard_ReceiveCardOperation;
}
