/*
 * Collects a player's single battle scores for each stage, from which sums are worked out on
 * demand.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>A player's battle scores, by stage key.</summary>
[ProtoContract]
public class TerritoryPlayerRecord
{
    [ProtoMember(1)] public Dictionary<int, List<long>> stageScores { get; set; } = [];

    /// <summary>
    /// Replaces the lists of the given stages only; other stages keep their scores.
    /// </summary>
    public void SetRecord(Dictionary<int, List<TerritoryMemberRecordDBEntity>> recordsByStage)
    {
        foreach (var (stageKey, records) in recordsByStage) SetRecord(stageKey, records);
    }

    /// <summary>
    /// Overwrites what the stage had, unlike AddRecord, which appends. Calling it twice with the
    /// same records doesn't double them.
    /// </summary>
    public void SetRecord(int stageKey, List<TerritoryMemberRecordDBEntity> records) =>
        stageScores[stageKey] = records.ConvertAll(static record => record.score);

    public void AddRecord(int stageKey, TerritoryMemberRecordDBEntity record) => stageScores.GetOrAdd(stageKey).Add(record.score);

    /// <summary><c>null</c> for a stage that the player hasn't fought on.</summary>
    public List<long>? GetScores(int stageKey) => stageScores.GetValueOrDefault(stageKey);

    /// <summary>
    /// Scores of 30 and 50 give 80, and a stage without battles gives 0.
    /// </summary>
    public long GetScoreSum(int stageKey) => GetScores(stageKey)?.Sum() ?? 0;
}
