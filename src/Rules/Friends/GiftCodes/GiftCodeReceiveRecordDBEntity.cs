/*
 * Records which player redeemed which code and under which mainKey, so that uses can be counted by
 * player, by code or in total.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A player's use of a gift code.</summary>
[ProtoContract]
public class GiftCodeReceiveRecordDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(20)] public int mainKey { get; set; }
    [ProtoMember(30)] public string inputCodeID { get; set; } = "";
    [ProtoMember(40)] public string PlayerKey { get; set; } = "";
    [ProtoMember(50)] public string playerUniqueCode { get; set; } = "";
}
