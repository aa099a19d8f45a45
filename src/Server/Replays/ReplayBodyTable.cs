/*
 * Holds the inputs and special battle data of each replay under the same key as its row in
 * ReplayTable; ReplayStore adds and removes both together.
 */
using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>The large part of each replay, which only playback reads.</summary>
internal sealed class ReplayBodyTable() : RecordTable<int, ReplayBodyTable.Body>("replay_bodies")
{
    protected override int CacheSize => 20;

    /// <summary>
    /// Stored rows identify fields by these numbers, so a number in use must keep its meaning.
    /// </summary>
    [ProtoContract]
    internal sealed class Body
    {
        [ProtoMember(1)] public SortedDictionary<int, BattleRecordPIADBEntity> Inputs { get; set; } = [];

        [ProtoMember(2)] public SingleBattleMainDBEntity? SingleBattleEvent { get; set; }

        [ProtoMember(3)] public UnionBossFightStageDBEntity? UnionBossFight { get; set; }

        [ProtoMember(4)] public TerritoryStageDBEntity? TerritoryStage { get; set; }
    }
}
