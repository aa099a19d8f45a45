using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The texts that describe a chest.</summary>
[ProtoContract]
public class ChestDescriptionExcelEntity : DataWithID<string>
{
    [ProtoMember(3)] public string chestType { get; init; } = "";
    [ProtoMember(10)] public string title { get; init; } = "";
    [ProtoMember(20)] public string description1 { get; init; } = "";
    [ProtoMember(30)] public string description2 { get; init; } = "";
    [ProtoMember(40)] public string description3 { get; init; } = "";

    public override string ID => chestType;
}

public sealed class ChestDescriptionExcelManager : ExcelManager<ChestDescriptionExcelManager, ChestDescriptionExcelEntity, string>;
