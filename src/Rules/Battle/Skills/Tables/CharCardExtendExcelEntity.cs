using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>What a character card has beyond its card row: its model and the pictures of its skills.</summary>
[ProtoContract]
public class CharCardExtendExcelEntity : DataWithID<int>
{
    [ProtoMember(201)] public int id { get; init; }
    [ProtoMember(202)] public string modelName { get; init; } = "";
    [ProtoMember(203)] public string activeSkillIconName { get; init; } = "";
    [ProtoMember(204)] public string passiveSkillIconName { get; init; } = "";
    [ProtoMember(205)] public string portraitName { get; init; } = "";

    public override int ID => id;
}

public sealed class CharCardExtendExcelManager : ExcelManager<CharCardExtendExcelManager, CharCardExtendExcelEntity, int>;
