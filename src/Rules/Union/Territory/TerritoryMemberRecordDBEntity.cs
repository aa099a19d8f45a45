using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A member's result on one stage: a battle, or the sum of several.</summary>
[ProtoContract]
public class TerritoryMemberRecordDBEntity
{
    [ProtoMember(1)] public int Key { get; set; }
    /// <summary>The war's key.</summary>
    [ProtoMember(2)] public int TerKey { get; set; }
    [ProtoMember(3)] public int StageKey { get; set; }
    [ProtoMember(4)] public int UnionKey { get; set; }
    [ProtoMember(5)] public string PlayerKey { get; set; } = "";
    /// <summary>The key of the battle's replay; negative if it has none.</summary>
    [ProtoMember(6)] public int brRecKey { get; set; }
    /// <summary>The key of the member's row in that replay.</summary>
    [ProtoMember(7)] public int brPKey { get; set; }
    [ProtoMember(8)] public DateTime recordTime { get; set; }
    [ProtoMember(9)] public long score { get; set; }
    [ProtoMember(10)] public int attendCount { get; set; }

    /// <summary>Adds a later battle; this record then names that battle's time and replay.</summary>
    public void AbsorbData(TerritoryMemberRecordDBEntity other)
    {
        brRecKey = other.brRecKey;
        brPKey = other.brPKey;
        recordTime = other.recordTime;
        score += other.score;
        attendCount += other.attendCount;
    }
}
