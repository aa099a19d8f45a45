/*
 * Places one phase of a season on the calendar by adding the offsets of a table row to the
 * season's start. FunctionRule says what the phase is for, and together with FunctionIndex it
 * leads back to the row.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A phase of a knockout tournament.</summary>
[ProtoContract]
public class KnockoutTimeDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(15)] public int seasonKey { get; set; }
    [ProtoMember(20)] public int sequence { get; set; }
    [ProtoMember(30)] public EKnockoutFunction FunctionRule { get; set; }
    /// <summary>The tier that a phase of fights plays.</summary>
    [ProtoMember(40)] public int FunctionIndex { get; set; }
    [ProtoMember(50)] public DateTime startTime { get; set; }
    [ProtoMember(60)] public DateTime finishTime { get; set; }

    public KnockoutTimeDBEntity() { }

    public KnockoutTimeDBEntity(KnockoutSeasonDBEntity season, KnockoutTimeExcelEntity row)
    {
        seasonKey = season.key;
        sequence = row.sequence;
        FunctionRule = row.FunctionRule;
        FunctionIndex = row.FunctionIndex;
        startTime = season.startTime + WholeSeconds(row.StartTime);
        finishTime = season.startTime + WholeSeconds(row.EndTime);

        // Drops the fraction of a second: an offset of 1.75 s has 17,500,000 ticks, loses
        // 7,500,000 and becomes 1 s.
        static TimeSpan WholeSeconds(TimeSpan span) => TimeSpan.FromTicks(span.Ticks - span.Ticks % TimeSpan.TicksPerSecond);
    }

    /// <summary>
    /// Both ends count, so a moment at which one phase ends and the next starts lies in both.
    /// </summary>
    public bool IncludeInTime(DateTime time) => startTime <= time && time <= finishTime;

    /// <summary>
    /// The rule id must come from the season's row, as a phase does not store it.
    /// </summary>
    public KnockoutTimeExcelEntity? GetExcel(string ruleId) => KnockoutTimeExcelManager.Instance.GetData(ruleId, FunctionRule, FunctionIndex);

    public override string ToString() => $"[KnockoutTime] key={key}, Function={FunctionRule}-{FunctionIndex} , {startTime}~{finishTime}";
}
