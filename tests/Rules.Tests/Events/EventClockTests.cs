/*
 * Checks the calculations that turn dates, weekly hours and loops into the state of an event. Most
 * tests pass the moment in as an argument and count from Start, a Thursday noon; only the looping
 * test reads the current time. The fair fight and the party both take their hours from a table of
 * the test's own, which UseFridayHours must set up before they are asked.
 */
namespace ZarnGame;

public class EventClockTests
{
    // A Thursday.
    private static readonly DateTime Start = new(2026, 1, 1, 12, 0, 0);

    /// <summary>
    /// With 10, 2 and 3 hours the phases end at hours 10, 12 and 15. A phase still includes the
    /// moment it ends, so hour 10 is open and hour 12 closing. Hour 16 is already over, although
    /// the second date lies at hour 20.
    /// </summary>
    [Theory]
    [InlineData(-1, ESingleBattleState.BeforeStartTime)]
    [InlineData(0, ESingleBattleState.OpeningTime)]
    [InlineData(10, ESingleBattleState.OpeningTime)]
    [InlineData(12, ESingleBattleState.ClosingTime)]
    [InlineData(13, ESingleBattleState.RewardTime)]
    [InlineData(16, ESingleBattleState.AfterFinishTime)]
    [InlineData(21, ESingleBattleState.AfterFinishTime)]
    public void AnEventGoesThroughItsPhases(int hours, ESingleBattleState expected) =>
        Assert.Equal(expected, EventPhases.Of(Start, Start.AddHours(20), Hours(10), Hours(2), Hours(3)).StateAt(Start.AddHours(hours)));

    [Fact]
    public void LoopingEventsComeAgain()
    {
        var now = TimeControl.GetNowTime();
        var week = TimeSpan.FromDays(7);
        // Three full loops and an hour ago, so the latest start is one hour ago.
        var first = now - week * 3 - Hours(1);
        // The tolerance covers the time between reading the clock here and inside Latest.
        Assert.Equal(now - Hours(1), EventCycle.Latest(first, isLooping: true, week), TimeSpan.FromSeconds(5));
        Assert.Equal(first, EventCycle.Latest(first, isLooping: false, week));
        Assert.True(EventCycle.IsOpen(first, first + Hours(2), isLooping: true, week, now));
        // The latest loop began an hour ago and lasted only half an hour.
        Assert.False(EventCycle.IsOpen(first, first + Hours(.5), isLooping: true, week, now));
        // An hour before the first start belongs to loop -1. Dividing and cutting off the fraction
        // would give 0, the number of the first loop.
        Assert.Equal(-1, EventCycle.Number(now, week, now - Hours(1)));
    }

    [Fact]
    public void WeeklyHoursRunOverTheEndOfTheWeek()
    {
        // Friday 18:00 to Monday 06:00: an end day smaller than the start day lies in the
        // following week.
        var friday = new PvPFairFightScheduleExcelEntity { startDayOfWeek = 5, startTime = Hours(18), endDayOfWeek = 1, endTime = Hours(6) };
        var windows = friday.CreateActuallyTimeByMain(Start, Start.AddDays(10));
        // The range ends on January 11 at noon, yet the second window keeps its full length until
        // January 12.
        Assert.Equal([(new DateTime(2026, 1, 2, 18, 0, 0), new DateTime(2026, 1, 5, 6, 0, 0)),
            (new DateTime(2026, 1, 9, 18, 0, 0), new DateTime(2026, 1, 12, 6, 0, 0))], windows);

        var before = new PvPFairFightScheduleExcelEntity { startDayOfWeek = 4, startTime = Hours(1), endDayOfWeek = 4, endTime = Hours(2) };
        // The window of the first day is listed although it ended at 02:00, before the range
        // begins at noon. Callers must expect windows that are already over.
        Assert.Equal(Start.Date.AddHours(1), before.CreateActuallyTimeByMain(Start, Start.AddDays(1))[0].Start);
    }

    [Theory]
    [InlineData("2026-01-01 11:00", EPvPFairEventState.BeforeEventBegin, "2026-01-01 12:00")]
    [InlineData("2026-01-01 13:00", EPvPFairEventState.DurringBattlePeriodButNotNow, "2026-01-02 18:00")]
    [InlineData("2026-01-02 19:00", EPvPFairEventState.BattlePeriodEnable, "2026-01-02 20:00")]
    [InlineData("2026-01-08 13:00", EPvPFairEventState.DurringBattlePeriodButNoMoreOpenEvent, "2026-01-09 12:00")]
    [InlineData("2026-01-09 13:00", EPvPFairEventState.BattlePeriodFinish, "2026-01-10 12:00")]
    [InlineData("2026-01-10 13:00", EPvPFairEventState.AfterEventFinish, "2026-01-10 12:00")]
    public void AFairFightTellsWhatComesNext(string now, EPvPFairEventState expected, string next)
    {
        // Open hours are Friday 18:00 to 20:00, battles end on January 9 at noon and the event a
        // day later. On January 8 the next Friday window would begin six hours after the battles
        // end, so no more openings are left and the next change is that end. After the event the
        // change stays at its finish.
        UseFridayHours();
        var fairFight = new PvPFairFightEventMainDBEntity { singleBattleId = 1, startTime = Start,
            finishBattleTime = Start.AddDays(8), finishEventTime = Start.AddDays(9) };
        Assert.Equal(expected, fairFight.GetState(DateTime.Parse(now), out var change));
        Assert.Equal(DateTime.Parse(next), change);
    }

    [Fact]
    public void ThePartyCountsDownToItsHours()
    {
        UseFridayHours();
        var party = new MultiFFA_MainDBEntity { excelId = 1, startTime = Start, finishBattleTime = Start.AddDays(8), finishEventTime = Start.AddDays(9) };
        Assert.Equal(ESingleBattleState.BeforeStartTime, party.GetState(Start.AddHours(1)));
        // Read after the GetState call for the same moment. Before the hours begin,
        // EventFinishTime is the moment they open, not the end of the whole event.
        Assert.Equal(new DateTime(2026, 1, 2, 18, 0, 0), party.EventFinishTime);
        Assert.Equal(ESingleBattleState.OpeningTime, party.GetState(new DateTime(2026, 1, 2, 19, 0, 0)));
        Assert.Equal(new DateTime(2026, 1, 2, 20, 0, 0), party.EndOfOpeningTime);
        // Day 8.5 lies between the end of the battles and the end of the event.
        Assert.Equal(ESingleBattleState.RewardTime, party.GetState(Start.AddDays(8.5)));
        Assert.Equal(ESingleBattleState.AfterFinishTime, party.GetState(Start.AddDays(10)));
    }

    [Theory]
    [InlineData("7-0-0-0", 8, true, 7)]
    [InlineData("7-0-0-0", 5, false, 0)]
    [InlineData("7-0-0", 8, false, 0)]
    public void RoutineEventsShiftTheirDates(string period, int day, bool isRunning, int shift)
    {
        // The four-part period repeats the event every 7 days. Day 8 falls into the run from day 7
        // to 9, while on day 5 the first run is over and the next has not begun. A period with
        // three parts is not accepted, and the event does not run.
        var row = new PvPFairFightEventExcelEntity { timeType = EEventTimeType.Routine, routineTimeSpan = period, startTime = Start,
            battleEndTime = Start.AddDays(1), eventEndTime = Start.AddDays(2) };
        Assert.Equal(isRunning, row.GetCurrentOperatingEvent(Start.AddDays(day), out var start, out _, out _));
        if (isRunning) Assert.Equal(Start.AddDays(shift), start);
    }

    [Fact]
    public void ALotterySellsThenDraws()
    {
        var round = new LotteryMainDBEntity { startTime = Start, finishBuyingTime = Start + Hours(2), startStreamTime = Start + Hours(3),
            finishStreamTime = Start + Hours(4), AllDrawNumber = "3::x:25" };
        // A phase begins exactly at its time: hour 2 is already preparation, hour 3 the stream and
        // hour 4 closed.
        ELotteryState[] states = [.. new[] { -1, 0, 2, 3, 4 }.Select(hour => round.GetCurrentState(Start + Hours(hour)))];
        Assert.Equal([ELotteryState.Closing, ELotteryState.Opening, ELotteryState.Prepareing, ELotteryState.Streaming, ELotteryState.Closing], states);
        Assert.Equal(Start + Hours(3) + TimeSpan.FromSeconds(14), round.ClientFinishStreamTime);
        // Six numbers are asked for but only three exist, so the result is shorter instead of
        // repeating one or looping for ever.
        Assert.Equal([1, 2, 3], LotteryMainDBEntity.GetNonDuplicateNum(1, 3, 6).Order());
        Assert.Equal(6, LotteryMainDBEntity.GetNonDuplicateNum(1, 40, 6).Distinct().Count());
    }

    /// <summary>
    /// The ids are 1 to match those that the fair fight and the party are created with.
    /// </summary>
    private static void UseFridayHours() =>
        Tables.Use<PvPFairFightScheduleExcelEntity>(
            new PvPFairFightScheduleExcelEntity { id = 1, mainEventExcelID = 1, startDayOfWeek = 5,
                startTime = Hours(18), endDayOfWeek = 5, endTime = Hours(20) });

    private static TimeSpan Hours(double hours) => TimeSpan.FromHours(hours);
}
