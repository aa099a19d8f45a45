using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The look and sound of a map.</summary>
[ProtoContract]
public class ArenaSettingExcelEntity : DataWithID<int>
{
    [ProtoMember(10)] public int id { get; init; }
    [ProtoMember(20)] public int arenaLv { get; init; }
    [ProtoMember(30)] public string mapFileName { get; init; } = "";
    [ProtoMember(32)] public string islandName { get; init; } = "";
    [ProtoMember(34)] public string bgName { get; init; } = "";
    [ProtoMember(36)] public string mapId { get; init; } = "";
    [ProtoMember(38)] public string FierceIslandName { get; init; } = "";
    [ProtoMember(42)] public string mainIslandName { get; init; } = "";
    [ProtoMember(50)] public string miniMapIconName { get; init; } = "";
    [ProtoMember(70)] public List<string> imagesToShowInSingleMode { get; init; } = [];
    [ProtoMember(80)] public float adjustMapPosX { get; init; }
    [ProtoMember(81)] public float adjustMapPosY { get; init; }
    [ProtoMember(90)] public string audioName { get; init; } = "";

    public override int ID => id;

    public string arenaStyleName => Localizer.GetLocalization("ArenaStyleName", mapId);
}
