/*
 * Holds mission rewards grouped by pool, so that one can be drawn from a pool. Each row is one
 * possible outcome, and its contentList belongs to it as a whole.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A reward of a mission pool.</summary>
[ProtoContract]
public class MissionRewardExcelEntity : DataWithID<string>
{
    [ProtoMember(10)] public string id { get; init; } = "";
    [ProtoMember(20)] public string poolId { get; init; } = "";
    [ProtoMember(30)] public List<string> contentList { get; init; } = [];

    public override string ID => id;
}

public sealed class MissionRewardExcelManager : ExcelManager<MissionRewardExcelManager, MissionRewardExcelEntity, string>
{
    private readonly RowGroups<string, MissionRewardExcelEntity> byPoolIdTable;

    public MissionRewardExcelManager() => byPoolIdTable = GroupBy(static row => row.poolId);

    /// <summary>
    /// Reward rows carry no chance, so unlike the draw of missions this one is given no weights.
    /// </summary>
    public MissionRewardExcelEntity? GetRandomReward(string poolId) => RandomGenerator.GetRandomOneElementFromList(byPoolIdTable.Find(poolId));
}
