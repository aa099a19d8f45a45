using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>The log record of a look at one slot's details.</summary>
[ProtoContract]
public class Log_VisitShopSlotDetailDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(20)] public string playerKey { get; set; } = "";
    [ProtoMember(30)] public int slotKey { get; set; }
    [ProtoMember(40)] public string slotString { get; set; } = "";
    [ProtoMember(50)] public DateTime VisitTime { get; set; }
}
