/*
 * Turns the rule ids of the battle's mode into pairs of a table row and a scoring delegate, which
 * is looked up by the name in the row. An id without a row or function is left out, so the list
 * can be shorter than the ids, or empty.
 */
using System.Reflection;

namespace ZarnGame;

// The score rules of event battles. Their rows name the functions that count.
public partial class BattleController
{
    private List<BattlePointRule> FindPointRules()
    {
        var rules = new List<BattlePointRule>();
        foreach (var id in FindPointRuleIds())
            if (SingleBattle_PointExcelManager.Instance.GetDataByID(id) is { } row && FindScoreFunction(row) is { } count)
                rules.Add(new BattlePointRule(row, count));
        return rules;
    }

    private IEnumerable<string> FindPointRuleIds()
    {
        if (battleSetting is { gameMode: EGameMode.PvAISpecialSingleMode, nowSingleBattleEvent: { } run })
            return run.pointRuleDic.Values.Select(static rule => rule.ruleName);
        // Reached in other modes too, where the stage is null and the result is empty.
        return TerritoryStage?.singleBattleRuleExcelIDs ?? [];
    }

    private TerritoryStageExcelEntity? TerritoryStage =>
        battleSetting is { gameMode: EGameMode.UnionTerritoryFight, unionTerritoryStageDBEntity: { } stage }
            ? TerritoryStageExcelManager.Instance.GetDataByID(stage.stageExcelID)
            : null;

    private static Func<SingleBattle_PointExcelEntity, BattleModel, int, long>? FindScoreFunction(SingleBattle_PointExcelEntity row)
    {
        var function = typeof(SingleBattlePointCalculateFunction).GetMethod(row.FuctionName, BindingFlags.Static | BindingFlags.Public);
        if (function == null) MorviaLogger.m_errorLogger($"Score rule {row.Id}: no function {row.FuctionName}");
        // Binding throws if the method's signature doesn't match the delegate; only a missing name
        // is logged and yields null.
        return function?.CreateDelegate<Func<SingleBattle_PointExcelEntity, BattleModel, int, long>>();
    }
}
