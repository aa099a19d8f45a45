using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The times of a fight phase.</summary>
[ProtoContract]
public class KnockoutFightTimeExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string FightRuleId { get; init; } = "";
    [ProtoMember(10)] public TimeSpan StartTime { get; init; }
    [ProtoMember(20)] public TimeSpan LastQueueTime { get; init; }
    [ProtoMember(30)] public TimeSpan FinishTime { get; init; }

    public override string ID => FightRuleId;
}

public sealed class KnockoutFightTimeExcelManager : ExcelManager<KnockoutFightTimeExcelManager, KnockoutFightTimeExcelEntity, string>;
