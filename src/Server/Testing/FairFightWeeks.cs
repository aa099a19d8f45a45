namespace ZarnGame.Server;

/// <summary>The shipped tables, but every week has the fair fight that promotes a card, open each day from 13:00 to 15:00.</summary>
public static class FairFightWeeks
{
    public static TableSet Tables { get; } = GameContent.Tables
        .With(new PvPFairFightEventExcelEntity
        {
            id = 1, timeType = EEventTimeType.Routine, routineTimeSpan = "7-0-0-0",
            startTime = new(2020, 1, 6), battleEndTime = new(2020, 1, 12, 21, 0, 0), eventEndTime = new(2020, 1, 12, 23, 59, 59),
        })
        .With(Enumerable.Range(0, 7).Select(static day => new PvPFairFightScheduleExcelEntity
        {
            id = day, mainEventExcelID = 1, startDayOfWeek = day, startTime = TimeSpan.FromHours(13), endDayOfWeek = day, endTime = TimeSpan.FromHours(15),
        }));
}
