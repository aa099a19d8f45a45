using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A time of day at which something is renewed.</summary>
[ProtoContract]
public class DailyRoutineExcelEntity : DataWithID<int>
{
    [ProtoMember(1)] public int id { get; init; }
    [ProtoMember(30)] public string jobClassName { get; init; } = "";
    [ProtoMember(40)] public TimeSpan updateTimeSpan { get; init; }
    [ProtoMember(50)] public bool isWorking { get; init; }

    public override int ID => id;
}
