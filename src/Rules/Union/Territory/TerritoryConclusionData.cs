using ProtoBuf;

namespace ZarnGame;

/// <summary>What a union has won in a fight for a territory.</summary>
[ProtoContract]
public class TerritoryConclusionData
{
    [ProtoMember(1)] public long earnScore { get; set; }
    [ProtoMember(2)] public long unionScore { get; set; }
    [ProtoMember(3)] public TinyUnionData? unionData { get; set; }

    public override string ToString() => $"TerritoryConclusionData: earnScore:{earnScore}, unionScore: {unionScore}, unionData:{unionData}";
}
