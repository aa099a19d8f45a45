using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A wonder type: its looks and the names of its parameters.</summary>
[ProtoContract]
public class WonderExcelEntity : DataWithID<string>
{
    [ProtoMember(201)] public string id { get; init; } = "";
    [ProtoMember(202)] public string iconName { get; init; } = "";
    [ProtoMember(203)] public string textureName { get; init; } = "";
    [ProtoMember(204)] public string param1Name { get; init; } = "";
    [ProtoMember(205)] public string param2Name { get; init; } = "";
    [ProtoMember(206)] public string param3Name { get; init; } = "";
    [ProtoMember(207)] public string param4Name { get; init; } = "";
    [ProtoMember(208)] public string param5Name { get; init; } = "";
    [ProtoMember(209)] public string param6Name { get; init; } = "";

    public override string ID => id;

    public string wonderName => Localizer.GetLocalization("WonderNameCategory", id);
    public string wonderDesc => Localizer.GetLocalization("WonderDescCategory", id);
    public string wonderInfoDesc => Localizer.GetLocalization("WonderInfoDescCategory", id);
}

public sealed class WonderExcelManager : ExcelManager<WonderExcelManager, WonderExcelEntity, string>;
