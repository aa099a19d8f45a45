/*
 * Holds the steps of reward chains, each with the progress it requires and its reward. The manager
 * groups them by chain and sorts each chain by RequireProgress, so a reader can walk the list from
 * the lowest goal to the highest.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A step of a chain of goals and its reward.</summary>
[ProtoContract]
public class MissionChainExcelEntity : DataWithID<int>
{
    [ProtoMember(1)] public int id { get; init; }
    [ProtoMember(10)] public EMissionChainType missionChainType { get; init; }
    [ProtoMember(20)] public int RequireProgress { get; init; }
    [ProtoMember(30)] public string RewardID { get; init; } = "";

    public override int ID => id;

    public override string ToString() => $"{id}-{missionChainType}-{RequireProgress}";
}

public sealed class MissionChainExcelManager : ExcelManager<MissionChainExcelManager, MissionChainExcelEntity, int>
{
    private readonly RowIndex<MissionChainExcelEntity, Dictionary<EMissionChainType, List<MissionChainExcelEntity>>> missionChainDicByType;

    /// <summary>
    /// Rows that require 30, 10 and 20 come out as 10, 20, 30, and equal ones keep their table
    /// order. GetListOfEntityByType hands out these very lists, so callers must not change them.
    /// </summary>
    public MissionChainExcelManager() => missionChainDicByType = IndexRows(static rows =>
        rows.GroupBy(static row => row.missionChainType).ToDictionary(static chain => chain.Key, static chain =>
            chain.OrderBy(static row => row.RequireProgress).ToList()));

    /// <summary>The chain's steps in ascending order; <c>null</c> for an unknown chain.</summary>
    public List<MissionChainExcelEntity>? GetListOfEntityByType(EMissionChainType type) => missionChainDicByType.Value.GetValueOrDefault(type);
}
