/*
 * Lists the battle rules that make up a score rule, in an order that matters because
 * TerritoryStageExcelEntity.GetRuleExcel picks them by index.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The point rules of a stage.</summary>
[ProtoContract]
public class TerritoryScoreRuleExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string ruleID { get; init; } = "";
    [ProtoMember(2)] public List<string> singleBattleRuleExcelIDs { get; init; } = [];

    public override string ID => ruleID;
}

public sealed class TerritoryScoreRuleExcelManager : ExcelManager<TerritoryScoreRuleExcelManager, TerritoryScoreRuleExcelEntity, string>;
