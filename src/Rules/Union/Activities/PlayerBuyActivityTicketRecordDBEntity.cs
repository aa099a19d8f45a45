/*
 * Records who bought a ticket, for which union and activity, and when.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A bought entry to a union activity.</summary>
[ProtoContract]
public class PlayerBuyActivityTicketRecordDBEntity
{
    /// <summary>
    /// BuyUnionActivityTicketGOP doesn't set it, so it is 0 in a record fresh from there.
    /// </summary>
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public int ShoppingKey { get; set; }
    [ProtoMember(25)] public int UnionKey { get; set; }
    [ProtoMember(30)] public string PlayerKey { get; set; } = "";
    [ProtoMember(35)] public DateTime BuyTime { get; set; }
}
