using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The party tickets for a finishing place.</summary>
[ProtoContract]
public class FFAArenaRewardExcelEntity : DataWithID<string>
{
    [ProtoMember(10)] public int arenaLv { get; init; }
    [ProtoMember(20)] public int rank { get; init; }
    [ProtoMember(30)] public int ticketQuantity { get; init; }

    public override string ID => $"{arenaLv}_{rank}";
}

public sealed class FFAArenaRewardExcelManager : ExcelManager<FFAArenaRewardExcelManager, FFAArenaRewardExcelEntity, string>
{
    /// <returns><c>null</c> if the place earns nothing.</returns>
    public FFAArenaRewardExcelEntity? GetDataByLvRank(int lv, int rank) => GetDataByID($"{lv}_{rank}");
}
