/*
 * Stores a stage of a running war and leads through stageExcelID to its fixed settings.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A stage of a territory war.</summary>
[ProtoContract]
public class TerritoryStageDBEntity
{
    [ProtoMember(1)] public int Key { get; set; }
    [ProtoMember(2)] public int ActivityKey { get; set; }
    [ProtoMember(3)] public string stageExcelID { get; set; } = "";
    [ProtoMember(4)] public bool useExcelDefaultBuff { get; set; }
    [ProtoMember(5)] public bool useGuildOwnedBuff { get; set; }
    /// <summary>
    /// HasUnionReachMinRewardPoint compares a union's score with this value, not with the table's.
    /// The constructors don't copy it from the table, so it is 0 until someone sets it.
    /// </summary>
    [ProtoMember(6)] public int minRewardPoint { get; set; }

    public TerritoryStageDBEntity() { }

    /// <summary>
    /// The value stored in ActivityKey is the territory's key, despite the property's name.
    /// </summary>
    public TerritoryStageDBEntity(int territoryKey, string stageId) => (ActivityKey, stageExcelID) = (territoryKey, stageId);

    public TerritoryStageExcelEntity? GetStageExcelEntity() => TerritoryStageExcelManager.Instance.GetDataByID(stageExcelID);

    /// <summary>
    /// Null if either the stage row or its leaderboard row is missing.
    /// </summary>
    public LeaderboardExcelEntity? GetLeaderboardExcel() => GetStageExcelEntity()?.GetLeaderboardExcel();
}
