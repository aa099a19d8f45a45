using ProtoBuf;

namespace ZarnGame;

/// <summary>A player's battle scores, by stage key.</summary>
[ProtoContract]
public class TerritoryPlayerRecord
{
    [ProtoMember(1)] public Dictionary<int, List<long>> stageScores { get; set; } = [];
}
