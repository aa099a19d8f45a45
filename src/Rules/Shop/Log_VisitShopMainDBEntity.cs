using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>The log record of a visit to the shop screen.</summary>
[ProtoContract]
public class Log_VisitShopMainDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(20)] public string playerKey { get; set; } = "";
    [ProtoMember(40)] public string shopGroupIDStr { get; set; } = "";
    [ProtoMember(50)] public DateTime VisitTime { get; set; }
}
