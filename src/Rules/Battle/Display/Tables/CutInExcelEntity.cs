using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The wording and icons of a cut-in, for one's own side or the rival's.</summary>
[ProtoContract]
public class CutInExcelEntity : DataWithID<int>
{
    [ProtoMember(201)] public int id { get; init; }
    [ProtoMember(202)] public string dataId { get; init; } = "";
    [ProtoMember(203)] public ECutInDisplayType displayType { get; init; }
    [ProtoMember(204)] public string leftIconName { get; init; } = "";
    [ProtoMember(205)] public string rightIconName { get; init; } = "";

    public override int ID => id;

    public string cutInContent => Localizer.GetLocalization("CutInContent", $"{dataId}_{displayType}");
}

public enum ECutInDisplayType
{
    Ally,
    Enemy,
}
