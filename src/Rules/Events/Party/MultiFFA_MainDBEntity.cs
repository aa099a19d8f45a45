using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>One season of the party event.</summary>
[ProtoContract]
public class MultiFFA_MainDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(15)] public int excelId { get; set; }
    [ProtoMember(20)] public DateTime startTime { get; set; }
    [ProtoMember(30)] public DateTime finishBattleTime { get; set; }
    [ProtoMember(35)] public DateTime finishEventTime { get; set; }
}
