using ProtoBuf;

namespace ZarnGame;

/// <summary>A union's standing on one stage. A rank of 0 or less means unranked.</summary>
[ProtoContract]
public class TerritoryActivity_RankData
{
    /// <summary>Two unions whose scores differ by no more than this are in a close race.</summary>
    public const int CloseScore = 100;

    [ProtoMember(1)] public TinyUnionData? unionData { get; set; }
    [ProtoMember(3)] public long score { get; set; }
    [ProtoMember(4)] public int rank { get; set; }

    public TerritoryActivity_RankData() { }

    public TerritoryActivity_RankData(UnionDBEntity union, long score, int rank) => (unionData, this.score, this.rank) = (new(union), score, rank);

    public override string ToString() => $"UnionName:{unionData?.Name}, score:{score}, rank:{rank}";
}
