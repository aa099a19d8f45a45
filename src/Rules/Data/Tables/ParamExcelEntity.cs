using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A setting whose value differs from its default. The ID is the name of a field of GameDefinitions.</summary>
[ProtoContract]
public class ParamExcelEntity : DataWithID<string>
{
    [ProtoMember(201)] public string id { get; init; } = "";
    [ProtoMember(202)] public string value { get; init; } = "";

    public override string ID => id;
}

public sealed class ParamExcelManager : ExcelManager<ParamExcelManager, ParamExcelEntity, string>;
