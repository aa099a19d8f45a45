/*
 * Checks lobby requests whose answers depend on schedule tables and the server's clock. The tables
 * are options of the server, so each test starts its own with the rows it needs instead of sharing
 * one.
 */
using ProtoBuf;

namespace ZarnGame;

public sealed class LobbyRequestTests
{
    [Fact]
    public void AWeeklyBattleEventKeepsItsCountUntilItOpensAgain()
    {
        // The rows open the event on Friday and close it on Monday. The server starts on a
        // Thursday, so the first request finds nothing running.
        var weekly = new EventScheduleExcelEntity[]
        {
            new() { id = 1, eventId = 5, operation = EEventOperation.Open, timeType = EEventScheduleTimeType.Routine, dayOfWeek = (int)DayOfWeek.Friday },
            new() { id = 2, eventId = 5, operation = EEventOperation.Close, timeType = EEventScheduleTimeType.Routine, dayOfWeek = (int)DayOfWeek.Monday },
        };
        using var server = StartWith(weekly);
        var ann = server.LogIn();
        Assert.Equal(GameOPResultCode.CurrentNoBattleEventDataError, ann.Refusal(new GetBattleEventDataRequest()));

        server.MoveDate(TimeSpan.FromDays(1));
        var running = Ask();
        Assert.Equal((5, new DateTime(2026, 1, 2), new DateTime(2026, 1, 5)), (running.eventId, running.startTime, running.endTime));
        ann.Change(data => data.battleEventData!.eventRewardRecords.Add(new() { intParam = 3 }));
        server.MoveDate(TimeSpan.FromDays(1));
        Assert.Equal(3, Ask().eventRewardRecords.Single().intParam);

        // From Saturday to the next Saturday the event has closed and opened again, which must
        // clear the record that survived the day before.
        server.MoveDate(TimeSpan.FromDays(7));
        Assert.Empty(Ask().eventRewardRecords);

        BattleEventData Ask() => ann.Ask<GetBattleEventDataResponse>(new GetBattleEventDataRequest()).Require().eventData!;
    }

    [Fact]
    public void MaintenancesAreListedUntilTheyAreOver()
    {
        var now = TestServer.DefaultStart;
        // The end times lie at -0.5, +0.5 and +1.5 hours from the start, so only the first is
        // over.
        using var server = StartWith(Enumerable.Range(1, 3).Select(id => new MaintenanceExcelEntity { id = id, endTime = now.AddHours(id - 1.5) }));

        Assert.Equal([2, 3], server.LogIn().Ask<GetMaintenanceListResponse>(new GetMaintenanceListRequest()).maintenanceList!.Select(row => row.id));
    }

    private static TestServer StartWith<TRow>(IEnumerable<TRow> rows) => new(options => options with { Tables = GameContent.Tables.With(rows) });
}
