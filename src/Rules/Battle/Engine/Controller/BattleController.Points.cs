using System.Reflection;

namespace ZarnGame;

// The score rules of event battles. Their rows name the functions that count.
public partial class BattleController
{
    const string ScoreFunctions = $"{nameof(ZarnGame)}.SingleBattlePointCalculateFunction";

    List<BattlePointRule> FindPointRules()
    {
        var rules = new List<BattlePointRule>();
        if (battleSetting is not { gameMode: EGameMode.PvAISpecialSingleMode, nowSingleBattleEvent: { } run }) return rules;
        foreach (var rule in run.pointRuleDic.Values)
            if (SingleBattle_PointExcelManager.Instance.GetDataByID(rule.ruleName) is { } row && FindScoreFunction(row) is { } count)
                rules.Add(new BattlePointRule(row, count));
        return rules;
    }

    static Func<SingleBattle_PointExcelEntity, BattleModel, int, long>? FindScoreFunction(SingleBattle_PointExcelEntity row)
    {
        var function = typeof(BattleController).Assembly.GetType(ScoreFunctions)
            ?.GetMethod(row.FuctionName, BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic);
        if (function == null) MorviaLogger.m_errorLogger($"Score rule {row.Id}: no function {row.FuctionName}");
        return function?.CreateDelegate<Func<SingleBattle_PointExcelEntity, BattleModel, int, long>>();
    }
}
