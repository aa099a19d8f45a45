/*
 * Checks fair-fight events against their detail, schedule and reset rows, then checks the boards,
 * cards and leaderboards that the details name.
 */
namespace ZarnGame.Content;

internal sealed class FairFightReferences : IContentReferences
{
    public void Check(ReferenceChecker check)
    {
        check.Each<PvPFairFightEventExcelEntity>(row =>
        {
            check.Row<PvPFairFightDetailExcelEntity>(row.id);
            check.Value<PvPFairFightScheduleExcelEntity>(static hours => $"{hours.mainEventExcelID}", $"{row.id}");
            check.Value<PvPFairFightResetExcelEntity>(static round => $"{round.mainEventExcelID}", $"{row.id}");
            // Only routine events have a period to fit into. A run of exactly one period passes,
            // while a run of three days with a period of two days fails, as it would overlap the
            // next.
            check.Require(row.timeType != EEventTimeType.Routine || row.routinePeriod >= row.eventEndTime - row.startTime, "it ends within its period");
        });
        check.Each<PvPFairFightDetailExcelEntity>(row =>
        {
            check.Require(row is { MaxLoseTime: > 0, randomMapIDList.Count: > 0 }, "a round allows a loss, and needs a board");
            check.Rows<ArenaSettingExcelEntity>(row.randomMapIDList);
            // Ids of zero or below are dropped before the lookup, so a row can leave its promoted
            // card at 0.
            check.Rows<BaseCardExcelEntity>(row.randomCharLeaderBoardIDList.Append(row.promoteCardID).Where(static id => id > 0));
            check.Rows<LeaderboardExcelEntity>([row.winTimeLeaderBoardID, row.winAsDesireHeroLeaderBoardID]);
            check.Row<BattleStartRuleExcelEntity>(row.battleStartId);
        });
    }
}
