using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A place in the order in which players get chests.</summary>
[ProtoContract]
public class ChestCycleExcelEntity : DataWithID<int>
{
    [ProtoMember(1)] public int id { get; init; }
    [ProtoMember(10)] public string chestTypeName { get; init; } = "";

    public override int ID => id;
}

public sealed class ChestCycleExcelManager : CycleExcelManager<ChestCycleExcelManager, ChestCycleExcelEntity>;
