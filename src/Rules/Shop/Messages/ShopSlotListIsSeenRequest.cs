/*
 * Reports several seen slots at once by their database keys. An empty list is read back as null.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ShopSlotListIsSeenRequest : RequestBase
{
    [ProtoMember(1)] public List<int>? slotDbKeys;

    public ShopSlotListIsSeenRequest() { }

    public ShopSlotListIsSeenRequest(List<int>? slotDbKeys) => this.slotDbKeys = slotDbKeys;

    public override int Code => (int)RelayOperationCode.ShopSlotListIsSeenOperation;
}
