using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The dates of a fair-fight event.</summary>
[ProtoContract]
public class PvPFairFightEventExcelEntity : DataWithID<int>
{
    [ProtoMember(10)] public int id { get; init; }
    [ProtoMember(20)] public EEventTimeType timeType { get; init; }
    [ProtoMember(30)] public DateTime startTime { get; init; }
    [ProtoMember(35)] public DateTime battleEndTime { get; init; }
    [ProtoMember(40)] public DateTime eventEndTime { get; init; }
    [ProtoMember(50)] public string routineTimeSpan { get; init; } = "";

    public override int ID => id;
}

public sealed class PvPFairFightEventExcelManager : ExcelManager<PvPFairFightEventExcelManager, PvPFairFightEventExcelEntity, int>;

public enum EEventTimeType
{
    Disabled,
    Default,
    Routine,
    Single,
}
