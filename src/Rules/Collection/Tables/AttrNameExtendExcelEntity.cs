using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>How a card parameter is shown: its icon and what stands before and after the number.</summary>
[ProtoContract]
public class AttrNameExtendExcelEntity : DataWithID<string>
{
    [ProtoMember(201)] public string name { get; init; } = "";
    [ProtoMember(202)] public string attrId { get; init; } = "";
    [ProtoMember(203)] public string iconName { get; init; } = "";
    [ProtoMember(204)] public string prefix { get; init; } = "";
    [ProtoMember(205)] public string suffix { get; init; } = "";

    public override string ID => name;

    public string GetMetaName() => Localizer.GetLocalization("AttrNameCategory", attrId);
}

public sealed class AttrNameExtendExcelManager : ExcelManager<AttrNameExtendExcelManager, AttrNameExtendExcelEntity, string>;
