using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A territory war and its map.</summary>
[ProtoContract]
public class TerritoryFightMainExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string id { get; init; } = "";
    [ProtoMember(2)] public string mapImage { get; init; } = "";
    [ProtoMember(3)] public string territoryPositionPrefabName { get; init; } = "";
    [ProtoMember(4)] public List<string> stageList { get; init; } = [];
    [ProtoMember(5)] public int maxTerritoryCount { get; init; }
    [ProtoMember(10)] public List<string> stagePosList { get; init; } = [];

    public override string ID => id;
}

public sealed class TerritoryFightMainExcelManager : ExcelManager<TerritoryFightMainExcelManager, TerritoryFightMainExcelEntity, string>;
