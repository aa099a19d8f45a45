/*
 * Keeps a union's running score on one stage, built up from its members' battle records.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A union's total on one stage.</summary>
[ProtoContract]
public class TerritoryUnionRecordDBEntity
{
    [ProtoMember(1)] public int Key { get; set; }
    [ProtoMember(2)] public int UnionKey { get; set; }
    [ProtoMember(3)] public int StageKey { get; set; }
    [ProtoMember(4)] public long Score { get; set; }

    public TerritoryUnionRecordDBEntity() { }

    public TerritoryUnionRecordDBEntity(int unionKey, int stageKey, long score) => (UnionKey, StageKey, Score) = (unionKey, stageKey, score);

    /// <summary>
    /// The member's score is already counted here, so don't pass the same record to AbsorbData as
    /// well: a score of 40 would become 80.
    /// </summary>
    public TerritoryUnionRecordDBEntity(TerritoryMemberRecordDBEntity member) : this(member.UnionKey, member.StageKey, member.score) { }

    /// <summary>A record of another stage or union is ignored.</summary>
    public void AbsorbData(TerritoryMemberRecordDBEntity member)
    {
        // Both keys must match. With a total of 100 on stage 3, a record of 20 from the same union
        // gives 120 on stage 3 but leaves 100 if it is from stage 4.
        if (member.StageKey == StageKey && member.UnionKey == UnionKey) Score += member.score;
    }

    public override string ToString() => $"[UnionRecord] unionKey: {UnionKey}, stageKey: {StageKey}, score: {Score}";
}
