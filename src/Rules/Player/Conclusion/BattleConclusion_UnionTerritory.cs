/*
 * Carries the stage of a territory fight and a table of conclusion data by string key.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>A fight for a territory.</summary>
[ProtoContract]
public class BattleConclusion_UnionTerritory(HashSet<EBattleConclusionParam>? parameters) : BattleConclusionItemBase(parameters)
{
    [ProtoMember(1)] public string stageExcelId = "";
    [ProtoMember(2)] public Dictionary<string, TerritoryConclusionData> conclusionData = [];

    public BattleConclusion_UnionTerritory() : this(null) { }

    /// <summary>
    /// The kind's name ends in Battle, unlike the class name, so search for both when tracing this
    /// item.
    /// </summary>
    public override EBattleConclusionType battleConclusionType => EBattleConclusionType.UnionTerritoryBattle;

    public override string ToString() => $"Territory Conclusion: stageExcelID:{stageExcelId}";
}
