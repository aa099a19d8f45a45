using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A side of a scripted fight.</summary>
[ProtoContract]
public class CustomFightPlayerExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string id { get; init; } = "";
    [ProtoMember(20)] public bool isUseForceDeck { get; init; }
    [ProtoMember(30)] public string usingDeck { get; init; } = "";
    [ProtoMember(60)] public int forceHP { get; init; }
    [ProtoMember(65)] public int forceMana { get; init; }
    [ProtoMember(70)] public int forceAccounLv { get; init; }
    [ProtoMember(80)] public bool canUseActive { get; init; }
    [ProtoMember(90)] public int characterIdConstrain { get; init; }

    public override string ID => id;
}

public sealed class CustomFightPlayerExcelManager : ExcelManager<CustomFightPlayerExcelManager, CustomFightPlayerExcelEntity, string>;
