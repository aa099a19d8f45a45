/*
 * Describes one dated run of a tournament whose settings live in a table row, found again through
 * seasonId. The same row can serve many runs, told apart by sequence.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>One run of a knockout tournament.</summary>
[ProtoContract]
public class KnockoutSeasonDBEntity
{
    /// <summary>Every request names the run by it; -1 means no run.</summary>
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(20)] public string seasonId { get; set; } = "";
    [ProtoMember(30)] public int sequence { get; set; }
    [ProtoMember(40)] public DateTime startTime { get; set; }
    [ProtoMember(50)] public DateTime finishTime { get; set; }
    /// <summary>The running phase; -1 before the first.</summary>
    [ProtoMember(60)] public int currentTimeStatus { get; set; }
    [ProtoMember(70)] public int connectFairFightEventKey { get; set; }
    [ProtoMember(75)] public int connectFairFightEventID { get; set; }

    public KnockoutSeasonDBEntity() { }

    public KnockoutSeasonDBEntity(KnockoutSeasonExcelEntity row, int sequence)
    {
        // Each repetition moves both dates by one LoopingTime: with 7 days, sequence 0 keeps the
        // row's dates and sequence 2 starts 14 days later.
        var shift = row.LoopingTime * sequence;
        seasonId = row.id;
        this.sequence = sequence;
        startTime = row.StartTime + shift;
        finishTime = row.EndTime + shift;
        currentTimeStatus = -1;
    }

    /// <summary>
    /// Looks the row up on each call and may give null, so callers must check.
    /// </summary>
    public KnockoutSeasonExcelEntity? GetExcel() => KnockoutSeasonExcelManager.Instance.GetDataByID(seasonId);
}
