using Morvia.Core.Data;
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>What a chest type holds at an arena tier.</summary>
[ProtoContract]
public class ChestInfoExcelEntity : DataWithID<string>
{
    [ProtoMember(5)] public string chestType { get; init; } = "";
    [ProtoMember(10)] public int lv { get; init; }
    [ProtoMember(20)] public int minGold { get; init; }
    [ProtoMember(21)] public int maxGold { get; init; }
    [ProtoMember(22)] public int minDiamond { get; init; }
    [ProtoMember(23)] public int maxDiamond { get; init; }
    [ProtoMember(24)] public int diamondChance { get; init; }
    [ProtoMember(25)] public int minSoul { get; init; }
    [ProtoMember(26)] public int maxSoul { get; init; }
    [ProtoMember(30)] public int totalCard_NotIncludeMust { get; init; }
    [ProtoMember(40)] public int normal_must { get; init; }
    [ProtoMember(50)] public int rare_must { get; init; }
    [ProtoMember(60)] public int epic_must { get; init; }
    [ProtoMember(70)] public int legendary_must { get; init; }
    [ProtoMember(80)] public int character_must { get; init; }
    [ProtoMember(120)] public int numberOfSelectableCard { get; init; }
    [ProtoMember(130)] public int totalChangeTime { get; init; }
    [ProtoMember(140)] public string fortuneChestParamId { get; init; } = "";
    [ProtoMember(150)] public List<StringList> spe_cards_must { get; init; } = [];
    [ProtoMember(160)] public string specifySlotsSetId { get; init; } = "";

    public override string ID => $"{chestType}{lv}";
}

public sealed class ChestInfoExcelManager : ExcelManager<ChestInfoExcelManager, ChestInfoExcelEntity, string>;
