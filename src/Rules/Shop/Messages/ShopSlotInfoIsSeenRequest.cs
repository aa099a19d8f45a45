/*
 * Reports that the details of one slot have been seen. The database key is required by the
 * constructor, the id string may be left out.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ShopSlotInfoIsSeenRequest : RequestBase
{
    [ProtoMember(1)] public int slotDbKey;
    [ProtoMember(10)] public string? shopSlotIdStr;

    public ShopSlotInfoIsSeenRequest() { }

    public ShopSlotInfoIsSeenRequest(int slotDbKey, string? shopSlotIdStr = null)
    {
        this.slotDbKey = slotDbKey;
        this.shopSlotIdStr = shopSlotIdStr;
    }

    public override int Code => (int)RelayOperationCode.ShopSlotInfoIsSeenOperation;
}
