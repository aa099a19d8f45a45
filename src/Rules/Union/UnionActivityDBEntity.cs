/*
 * Records when a run of a union activity starts and ends, and which activity it is.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>One run of a union activity.</summary>
[ProtoContract]
public class UnionActivityDBEntity
{
    [ProtoMember(1)] public int Key { get; set; }
    [ProtoMember(10)] public string unionActivityId { get; set; } = "";
    /// <summary>
    /// By default protobuf-net doesn't keep DateTime.Kind, so don't rely on it after deserializing.
    /// </summary>
    [ProtoMember(20)] public DateTime startTime { get; set; }
    [ProtoMember(30)] public DateTime finishTime { get; set; }
    [ProtoMember(35)] public int sequnceValue { get; set; }
}
