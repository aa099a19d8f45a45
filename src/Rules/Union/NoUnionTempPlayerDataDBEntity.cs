using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>What is kept of a player who has left their union.</summary>
[ProtoContract]
public class NoUnionTempPlayerDataDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(30)] public string playerKey { get; set; } = "";
    [ProtoMember(60)] public int DonationPointAcquiredDaily { get; set; }
    [ProtoMember(80)] public DateTime LeaveUnionTime { get; set; }
}
