using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The most that card growth may add in an arena level, in percent.</summary>
[ProtoContract]
public class GrowthLimitForArenaExcelEntity : DataWithID<int>
{
    [ProtoMember(1)] public int ArenaLv { get; init; }
    [ProtoMember(10)] public float LimitValue { get; init; }

    public override int ID => ArenaLv;
}

public sealed class GrowthLimitForArenaExcelManager : ExcelManager<GrowthLimitForArenaExcelManager, GrowthLimitForArenaExcelEntity, int>;
