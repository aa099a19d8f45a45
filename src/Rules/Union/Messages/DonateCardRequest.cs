/*
 * Donates to the request with the given record key; UnionCard_DonateCardRequest is a separate
 * operation with its own code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class DonateCardRequest : RequestBase
{
    [ProtoMember(10)] public int askingRecordKey;

    public DonateCardRequest() { }

    public DonateCardRequest(int askingRecordKey) => this.askingRecordKey = askingRecordKey;

    public override int Code => (int)RelayOperationCode.DonateCardOperation;
}
