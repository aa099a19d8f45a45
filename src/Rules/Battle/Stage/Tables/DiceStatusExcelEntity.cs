using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The icon of a buff that changes a die.</summary>
[ProtoContract]
public class DiceStatusExcelEntity : DataWithID<string>
{
    [ProtoMember(201)] public string id { get; init; } = "";
    [ProtoMember(202)] public string iconName { get; init; } = "";

    public override string ID => id;
}

public sealed class DiceStatusExcelManager : ExcelManager<DiceStatusExcelManager, DiceStatusExcelEntity, string>;
