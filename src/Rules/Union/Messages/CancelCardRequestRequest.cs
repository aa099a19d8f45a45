/*
 * Cancels a card request, named by its record key; a message built without arguments carries key
 * 0.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class CancelCardRequestRequest : RequestBase
{
    [ProtoMember(10)] public int recordKey;

    public CancelCardRequestRequest() { }

    public CancelCardRequestRequest(int recordKey) => this.recordKey = recordKey;

    public override int Code => (int)RelayOperationCode.CancelCardRequestOperation;
}
