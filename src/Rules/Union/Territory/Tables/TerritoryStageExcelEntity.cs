/*
 * Holds the fixed settings of a territory stage and follows its ids into other tables. The battle
 * rules take two steps: battleScoreRuleID finds a score rule row, whose list then names the single
 * rules. Lookups happen on each call and nothing is cached here.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A stage of a territory war.</summary>
[ProtoContract]
public class TerritoryStageExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string stageId { get; init; } = "";
    [ProtoMember(2)] public string iconName { get; init; } = "";
    [ProtoMember(3)] public int mapId { get; init; }
    [ProtoMember(4)] public int minRewardPoint { get; init; }
    [ProtoMember(5)] public string leaderboardId { get; init; } = "";
    [ProtoMember(6)] public List<string> rewardPool { get; init; } = [];
    [ProtoMember(7)] public string localizationID { get; init; } = "";
    [ProtoMember(8)] public bool meetAI { get; init; }
    [ProtoMember(9)] public int meetAITime { get; init; }
    [ProtoMember(10)] public int playerAccountLevel { get; init; }
    [ProtoMember(11)] public string battleScoreRuleID { get; init; } = "";
    [ProtoMember(12)] public int battleScoreCountTurns { get; init; }

    public override string ID => stageId;

    /// <summary>The point rules of the stage's battles.</summary>
    public List<string> singleBattleRuleExcelIDs => TerritoryScoreRuleExcelManager.Instance.GetDataByID(battleScoreRuleID)?.singleBattleRuleExcelIDs ?? [];

    /// <summary>
    /// Null when no row has this leaderboardId; the war's BoardOf then creates a board without a
    /// practical size limit.
    /// </summary>
    public LeaderboardExcelEntity? GetLeaderboardExcel() => LeaderboardExcelManager.Instance.GetDataByID(leaderboardId);

    /// <summary>
    /// Falls back to the raw stage id when the row has no localization key.
    /// </summary>
    public string GetLocalizationStageName() => localizationID == "" ? stageId : Localizer.GetLocalization("UIUnion", localizationID);

    /// <summary>
    /// Returns null for an index outside the list, negative ones included, as well as for a rule id
    /// without a row. With two rules, indexes 0 and 1 can give a row and 2 gives null.
    /// </summary>
    public SingleBattle_PointExcelEntity? GetRuleExcel(int index) =>
        singleBattleRuleExcelIDs.ElementAtOrDefault(index) is { } id ? SingleBattle_PointExcelManager.Instance.GetDataByID(id) : null;

    /// <summary>
    /// The rule's id doubles as its text key, so renaming a rule also means renaming its
    /// localization entry.
    /// </summary>
    public string GetBattleRuleDescription() => Localizer.GetLocalization("UITerritoryEvent", battleScoreRuleID);
}

public sealed class TerritoryStageExcelManager : ExcelManager<TerritoryStageExcelManager, TerritoryStageExcelEntity, string>;
