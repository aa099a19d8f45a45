/*
 * Stores one application, tying the applying player to the union they want and to the time of
 * applying.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>Somebody wants to join a union.</summary>
[ProtoContract]
public class PendingRecordDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string SendPlayer { get; set; } = "";
    [ProtoMember(30)] public int DesireUnionKey { get; set; }
    [ProtoMember(40)] public DateTime ApplyTime { get; set; }
}
