/*
 * Ties a territory war to its stages and to the table rows that describe them. Stage keys lead to
 * stage records and, through StageEntities, to table rows with rewards and leaderboard ids. The
 * rankings in the class's other half use these lookups to size boards and decide on rewards. Only
 * the activity key, the war and its stages are serialized; the rest is derived or built up in
 * memory.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>A territory war with its stages in order.</summary>
[ProtoContract]
public partial class UnionActivity_TerritoryEventData
{
    /// <summary>
    /// Without IsRequired, protobuf-net would leave out a key of 0 and the reader would keep the
    /// initial -1.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int activityKey { get; set; } = -1;
    [ProtoMember(2)] public TerritoryActivityDBEntity? territoryDBEntity { get; set; }
    [ProtoMember(3)] public List<TerritoryStageDBEntity> stageDBEntities { get; set; } = [];

    /// <summary>
    /// Filled by the first read of StageEntities that finds a row and not rebuilt afterwards, so
    /// set stageDBEntities before that read. While it is empty, each read tries again.
    /// </summary>
    private Dictionary<int, TerritoryStageExcelEntity> stageEntities = [];

    public UnionActivity_TerritoryEventData() { }

    public UnionActivity_TerritoryEventData(int activityKey, TerritoryActivityDBEntity war, List<TerritoryStageDBEntity> stages)
    {
        this.activityKey = activityKey;
        territoryDBEntity = war;
        stageDBEntities = stages;
        // Must come after stageDBEntities is assigned, because BoardOf sizes each board through
        // StageEntities. A deserialized war skips this step and gets its boards when records
        // arrive.
        foreach (var stage in stages) BoardOf(stage.Key);
    }

    public List<int> StageKeys => stageDBEntities.ConvertAll(static stage => stage.Key);

    public int TerritoryKey => territoryDBEntity?.Key ?? -1;

    public string? ActivityName => territoryDBEntity?.TerritoryActivityId;

    /// <summary>
    /// Null without a war, or when the table has no row for its id.
    /// </summary>
    public TerritoryFightMainExcelEntity? MainExcelEntity => ActivityName is { } id ? TerritoryFightMainExcelManager.Instance.GetDataByID(id) : null;

    public string? TerritoryPositionName => MainExcelEntity?.territoryPositionPrefabName;

    public int StageCount => stageDBEntities.Count;

    /// <summary>The table rows by stage key, in stage order. Stages without a row are left out.</summary>
    public Dictionary<int, TerritoryStageExcelEntity> StageEntities => stageEntities.Count > 0 ? stageEntities : stageEntities = stageDBEntities
        .Where(static stage => stage.GetStageExcelEntity() != null).DistinctBy(static stage => stage.Key)
        .ToDictionary(static stage => stage.Key, static stage => stage.GetStageExcelEntity()!);

    /// <summary>-1 for an index outside the stages.</summary>
    public int StageKey(int index) => stageDBEntities.ElementAtOrDefault(index)?.Key ?? -1;

    public List<string>? GetStageMinRewardPool(int stageKey) => StageEntities.GetValueOrDefault(stageKey)?.rewardPool;

    /// <summary>The stage record's value holds over the table's, even if it is 0.</summary>
    public int GetMinRewardPointByStageKey(int stageKey) => stageDBEntities.Find(stage => stage.Key == stageKey)?.minRewardPoint ?? 0;

    public string? GetLeaderboardIdByStageKey(int stageKey) => StageEntities.GetValueOrDefault(stageKey)?.leaderboardId;
}
