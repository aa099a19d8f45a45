using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>What a wonder costs and does at a power, the level it was built to on the board.</summary>
[ProtoContract]
public class WonderPowerExcelEntity : DataWithID<string>
{
    [ProtoMember(201)] public string wonderID { get; init; } = "";
    [ProtoMember(202)] public int wonderPower { get; init; }
    [ProtoMember(203)] public int manaCost { get; init; }
    [ProtoMember(204)] public float param1 { get; init; }
    [ProtoMember(205)] public float param2 { get; init; }
    [ProtoMember(206)] public float param3 { get; init; }
    [ProtoMember(207)] public float param4 { get; init; }
    [ProtoMember(208)] public float param5 { get; init; }
    [ProtoMember(209)] public float param6 { get; init; }

    /// <summary>A new list at every read.</summary>
    public List<float> paramList => [param1, param2, param3, param4, param5, param6];

    public override string ID => $"{wonderID}_{wonderPower}";
}
