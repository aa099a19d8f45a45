/*
 * Holds one sample of server load: player and room counts, processor and memory figures, and the
 * time of recording.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>How busy the server was at a moment.</summary>
[ProtoContract]
public class CCUDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(20)] public DateTime recordTime { get; set; }
    [ProtoMember(30)] public int onlinePlayerCount { get; set; }
    [ProtoMember(40)] public int preservedPlayerCount { get; set; }
    [ProtoMember(50)] public int storagePlayerCount { get; set; }
    [ProtoMember(60)] public int onlineRoomCount { get; set; }
    /// <summary>
    /// Without a ProtoMember number, this and the memory figure are left out when protobuf-net
    /// serializes the sample.
    /// </summary>
    public float cpuUsage { get; set; }
    public float avalibleMemory { get; set; }
}
