using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A rule by which such a battle scores.</summary>
[ProtoContract]
public class SingleBattle_PointExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string Id { get; init; } = "";
    [ProtoMember(10)] public string GroupId { get; init; } = "";
    [ProtoMember(15)] public string FuctionName { get; init; } = "";
    [ProtoMember(20)] public float floatParam { get; init; }
    [ProtoMember(30)] public long dynamicScoreForThisRule { get; init; }
    [ProtoMember(40)] public long fixScoreForThisRule { get; init; }

    public override string ID => Id;
}

public sealed class SingleBattle_PointExcelManager : ExcelManager<SingleBattle_PointExcelManager, SingleBattle_PointExcelEntity, string>;
