/*
 * Provides the fixed table rows that the mission tests share. Load builds missions, a reward,
 * chain steps and chain rules and hands each set to Tables.Use. The tests refer to these rows by
 * id and count on their figures, so changing a number here changes expected results there.
 */
namespace ZarnGame;

/// <summary>A few missions, rewards and chains with round numbers.</summary>
internal static class MissionTables
{
    public static void Load()
    {
        // Wide enough for the arenas and levels used in the tests, so no row is ruled out by them.
        IntRange any = new(0, 99);
        // The defaults describe a plain mission. rank is the growth per arena, and after names the
        // mission that must be passed before this one is listed; null leaves the list empty.
        MissionExcelEntity Mission(string id, EMissionType type, EMissionRuleType rule, int require, float rank = 0,
            string param = "None", string last = "", bool unique = false, string? after = null) => new()
        {
            id = id, isEnable = true, missionType = type, ruleType = rule, baseRequireProgress = require,
                rankRequireProgress = rank, chance = 1, rewardPoolId = "pool",
            secondParam = param, thirdParam = last, IsUniqueAchieve = unique, requireArenaLevel = any, requirePlayerLevel = any,
            ShowWhenPassMission = after == null ? [] : [after],
        };
        Tables.Use<MissionExcelEntity>(
            Mission("cards", EMissionType.DailyNormal, EMissionRuleType.UseCard_Any, 10),
            Mission("crown", EMissionType.CrownChest, EMissionRuleType.DamageWithTwoChar, 100, 1.5f),
            Mission("points", EMissionType.MissionChest, EMissionRuleType.MissionPoint, 5, 5),
            Mission("free", EMissionType.DailyFree, EMissionRuleType.AlwaysSuccess, 1),
            Mission("streak", EMissionType.MedalAchieve, EMissionRuleType.MedalAchieveBase_ContinuousWin, 3),
            Mission("close", EMissionType.MedalAchieve, EMissionRuleType.MedalAchieveBase_WinWithLastHP, 3, param: "5", after: "streak"),
            Mission("rank", EMissionType.MedalAchieve, EMissionRuleType.MedalAchieveBase_FairFightRank, 1, param: "2", last: "10", unique: true));
        // The single reward in the pool makes the drawn reward predictable.
        Tables.Use<MissionRewardExcelEntity>(new MissionRewardExcelEntity { id = "reward", poolId = "pool" });
        // The step at 20 comes before the step at 10 so that reading them in table or id order
        // would be noticed.
        Tables.Use<MissionChainExcelEntity>(
            Step(1, EMissionChainType.InvitationCode, 20), Step(2, EMissionChainType.InvitationCode, 10), Step(3, EMissionChainType.HighestEloReward, 300));
        // The rule rows refer to a chain by text, and nameof keeps that text equal to the enum
        // member when it is renamed.
        Tables.Use<MChainCheckRuleExcelEntity>(
            new() { MissionChainType = nameof(EMissionChainType.InvitationCode), missionChainCheckRule = EMissionChainCheckRule.ByProgress },
            new() { MissionChainType = nameof(EMissionChainType.HighestEloReward), missionChainCheckRule = EMissionChainCheckRule.HighestEloReward });
    }

    private static MissionChainExcelEntity Step(int id, EMissionChainType type, int require) =>
        new() { id = id, missionChainType = type, RequireProgress = require };
}
