/*
 * Ties one player to one gift through GiftRecordKey, as ProtoBuf data whose member numbers must
 * stay with their properties.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>One member's collection of a shared gift.</summary>
[ProtoContract]
public class UnionPlayerReceivedSharedGiftDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public int GiftRecordKey { get; set; }
    [ProtoMember(30)] public string ReceivePlayerID { get; set; } = "";
    [ProtoMember(60)] public DateTime ReceiveTime { get; set; }
}
