using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A scripted fight.</summary>
[ProtoContract]
public class CustomFightExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string id { get; init; } = "";
    [ProtoMember(10)] public int arenaLv { get; init; }
    [ProtoMember(12)] public int arenaSettingId { get; init; }
    [ProtoMember(19)] public PlayerOrder_SingleBattle TurnOrder { get; init; }
    [ProtoMember(40)] public string aiPersonality { get; init; } = "";
    [ProtoMember(50)] public string playerBattleData { get; init; } = "";
    [ProtoMember(55)] public string aiBattleData { get; init; } = "";
    [ProtoMember(60)] public string audioName { get; init; } = "";

    public override string ID => id;
}

public sealed class CustomFightExcelManager : ExcelManager<CustomFightExcelManager, CustomFightExcelEntity, string>;
