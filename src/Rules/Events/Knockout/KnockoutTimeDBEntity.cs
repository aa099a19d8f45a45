using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A phase of a knockout tournament.</summary>
[ProtoContract]
public class KnockoutTimeDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(15)] public int seasonKey { get; set; }
    [ProtoMember(20)] public int sequence { get; set; }
    [ProtoMember(30)] public EKnockoutFunction FunctionRule { get; set; }
    /// <summary>The tier that a phase of fights plays.</summary>
    [ProtoMember(40)] public int FunctionIndex { get; set; }
    [ProtoMember(50)] public DateTime startTime { get; set; }
    [ProtoMember(60)] public DateTime finishTime { get; set; }
}
