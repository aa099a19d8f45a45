/*
 * Checks that battle events, their extensions and their schedule point at rows and pictures that
 * exist.
 */
namespace ZarnGame.Content;

internal sealed class BattleEventReferences : IContentReferences
{
    public void Check(ReferenceChecker check)
    {
        check.Each<BattleEventExcelEntity>(row => check.Row<AdditionalRewardExcelEntity>(row.rewardId));
        check.Each<BattleEventExtendExcelEntity>(row =>
        {
            check.Row<BattleEventExcelEntity>(row.id);
            check.Sprite("Sprite/Quest/RewardIconBig/", row.rewardIconName);
        });
        check.Each<EventScheduleExcelEntity>(row =>
        {
            check.Row<BattleEventExcelEntity>(row.eventId);
            // One schedule row of an event demands a row for each operation of the enum, compared
            // as text such as "7, " and the operation's name. A new enum member therefore needs a
            // new row for every scheduled event.
            foreach (var operation in Enum.GetValues<EEventOperation>())
                check.Value<EventScheduleExcelEntity>(static other => $"{other.eventId}, {other.operation}", $"{row.eventId}, {operation}");
        });
    }
}
