using ProtoBuf;

namespace ZarnGame;

/// <summary>A union's standing on one stage. A rank of 0 or less means unranked.</summary>
[ProtoContract]
public class TerritoryActivity_RankData
{
    [ProtoMember(1)] public TinyUnionData? unionData { get; set; }
    [ProtoMember(3)] public long score { get; set; }
    [ProtoMember(4)] public int rank { get; set; }
}
