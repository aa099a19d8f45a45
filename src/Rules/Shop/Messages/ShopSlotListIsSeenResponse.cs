/*
 * Answers the report of seen slots with a result and, if given, a list of slot keys.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ShopSlotListIsSeenResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode result;
    /// <summary>
    /// Number 1 although declared second: the number counts, not the position.
    /// </summary>
    [ProtoMember(1)] public List<int>? slotDbKeys;

    public ShopSlotListIsSeenResponse() { }

    public ShopSlotListIsSeenResponse(GameOPResultCode result, List<int>? slotDbKeys = null)
    {
        this.result = result;
        this.slotDbKeys = slotDbKeys;
    }

    public override int Code => (int)RelayOperationCode.ShopSlotListIsSeenOperation;
}
