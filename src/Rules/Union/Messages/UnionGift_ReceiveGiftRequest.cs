/*
 * Names the shared gift to collect by its record key; the response comes back under the same
 * operation code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class UnionGift_ReceiveGiftRequest : RequestBase
{
    [ProtoMember(10)] public int sharedGiftRecordKey;

    public UnionGift_ReceiveGiftRequest() { }

    public UnionGift_ReceiveGiftRequest(int sharedGiftRecordKey) => this.sharedGiftRecordKey = sharedGiftRecordKey;

    public override int Code => (int)RelayOperationCode.UnionGift_ReceiveGiftOperation;
}
