/*
 * Carries one lobby notice with its period and three versions of its text.
 * UpdateDynamicAnnouncementEvent transports these notices as a list.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A notice that runs through the lobby.</summary>
[ProtoContract]
public class AnnouncementDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(20)] public DateTime startTime { get; set; }
    [ProtoMember(30), EndTime] public DateTime endTime { get; set; }
    [ProtoMember(40)] public string contentEn { get; set; } = "";
    [ProtoMember(50)] public string contentZh { get; set; } = "";
    [ProtoMember(60)] public string contentCn { get; set; } = "";
}
