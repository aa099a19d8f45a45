/*
 * Checks that a knockout season has its rule, leaderboard and boards, and that each rule has a
 * time row for all phases of its bracket.
 */
namespace ZarnGame.Content;

internal sealed class KnockoutReferences : IContentReferences
{
    public void Check(ReferenceChecker check)
    {
        check.Each<KnockoutSeasonExcelEntity>(row =>
        {
            check.Row<KnockoutRuleExcelEntity>(row.RuleId);
            check.Row<LeaderboardExcelEntity>(row.LeaderboardID);
            check.Rows<ArenaSettingExcelEntity>(row.randomMapIDList);
            check.Require(row.randomMapIDList.Count > 0, "it needs a board");
            // The comparison is strict: a looping season that lasts exactly as long as its loop
            // fails, because its end would meet the next start.
            check.Require(!row.isLooping || row.LoopingTime > row.EndTime - row.StartTime, "it ends before the next run begins");
        });
        check.Each<KnockoutRuleExcelEntity>(row =>
        {
            check.Require(row.MaxFightPlayer == 8, "the bracket has the eight places that its screen shows");
            // The phases are spelled as the key below formats them, the function's name and then
            // its index. Rule 2 thus needs a time row that reads "2, Fight 3", and renaming an
            // enum member breaks the match.
            foreach (var phase in (string[])["SignUp 0", "Fight 1", "Fight 2", "Fight 3", "EndingReward 0"])
                check.Value<KnockoutTimeExcelEntity>(static time => $"{time.RuleId}, {time.FunctionRule} {time.FunctionIndex}", $"{row.ID}, {phase}");
        });
        check.Each<KnockoutTimeExcelEntity>(row =>
        {
            check.Row<KnockoutRuleExcelEntity>(row.RuleId);
            // Only a fight has its FightRuleId looked up; on the other phases the field goes
            // unchecked.
            if (row.FunctionRule == EKnockoutFunction.Fight) check.Row<KnockoutFightTimeExcelEntity>(row.FightRuleId);
        });
    }
}
