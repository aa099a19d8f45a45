using ProtoBuf;

namespace ZarnGame;

/// <summary>A territory war with its stages in order.</summary>
[ProtoContract]
public class UnionActivity_TerritoryEventData
{
    [ProtoMember(1, IsRequired = true)] public int activityKey { get; set; } = -1;
    [ProtoMember(2)] public TerritoryActivityDBEntity? territoryDBEntity { get; set; }
    [ProtoMember(3)] public List<TerritoryStageDBEntity> stageDBEntities { get; set; } = [];
}
