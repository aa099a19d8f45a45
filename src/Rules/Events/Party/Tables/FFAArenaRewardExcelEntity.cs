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
    public FFAArenaRewardExcelEntity? GetDataByLvRank(int lv, int rank) => GetDataByID($"{lv}_{rank}");

    /// <summary>What a player gets at the end; <c>null</c> if they have given up, or if the place earns nothing.</summary>
    public FFAArenaRewardExcelEntity? GetRewardOf(PlayerBase player, int lv, int rank) =>
        player.hasGivenUp ? null : GetDataByLvRank(lv, rank);
}
