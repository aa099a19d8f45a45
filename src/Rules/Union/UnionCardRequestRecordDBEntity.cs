/*
 * Holds one card request as plain data that ProtoBuf stores by member number, so a number must
 * stay with its property.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A history row of a card request.</summary>
[ProtoContract]
public class UnionCardRequestRecordDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public int UnionKey { get; set; }
    [ProtoMember(30)] public string AskingPlayerKey { get; set; } = "";
    [ProtoMember(35)] public int CardID { get; set; }
    [ProtoMember(60)] public DateTime AskTime { get; set; }
}
