using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A step of a chain of goals and its reward.</summary>
[ProtoContract]
public class MissionChainExcelEntity : DataWithID<int>
{
    [ProtoMember(1)] public int id { get; init; }
    [ProtoMember(10)] public EMissionChainType missionChainType { get; init; }
    [ProtoMember(20)] public int RequireProgress { get; init; }
    [ProtoMember(30)] public string RewardID { get; init; } = "";

    public override int ID => id;
}

public sealed class MissionChainExcelManager : ExcelManager<MissionChainExcelManager, MissionChainExcelEntity, int>;
