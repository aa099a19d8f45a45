/// <summary>
/// Checks the clock that follows the server and the texts made from times and durations. The
/// constructor runs before each test case, because xUnit makes a new instance for each, and gives
/// it a context with short English units. Setting the server time therefore does not reach other
/// tests.
/// </summary>
public sealed class TimeControlTests
{
    public TimeControlTests() => Texts.Use("en",
        ("TimeFormat1", "Day", "d"), ("TimeFormat1", "Hour", "h"), ("TimeFormat1", "Minute", "m"), ("TimeFormat1", "Second", "s"),
        ("TimeFormat1", "Ago", " ago"));

    [Fact]
    public void NowFollowsTheServer()
    {
        var server = new DateTime(2031, 5, 6, 7, 8, 9);
        TimeControl.SetServerDatetime(server);
        // The minute allows for the time that passes between setting the clock and reading it.
        Assert.InRange(TimeControl.GetNowTime(), server, server.AddMinutes(1));
    }

    /// <summary>The server's clock is a few minutes wrong in the first two cases, and in the last its whole date.</summary>
    [Theory]
    [InlineData(6.05, "13:00")]
    [InlineData(-0.05, "19:00")]
    [InlineData(5.75, "13:15")]
    [InlineData(480, "19:00")]
    public void TimesOfDayAreThoseOfThePlayersTimeZone(double hoursAhead, string shown)
    {
        // The gap between server and local clock is rounded to a plausible zone offset: 6.05 hours
        // count as 6, so 19:00 becomes 13:00, while 5.75 stays, as zones with quarter hours exist.
        // A gap of 480 hours is no zone and shifts nothing.
        TimeControl.SetServerDatetime(DateTime.Now.AddHours(hoursAhead));
        Assert.Equal(shown, TimeStringConvertor.DateTimeToFormat_HH_mm(new DateTime(2031, 5, 6, 19, 0, 0)));
    }

    [Theory]
    [InlineData("2.05:00:00", "2d 5h", "2d 5h", "2d ago", "2d 5h ago", "05:00")]
    [InlineData("1.00:30:00", "1d", "1d 0h", "1d ago", "1d 0h ago", "30:00")]
    [InlineData("03:00:59", "3h", "3h 0m", "3h 0m ago", "3h ago", "03:00")]
    [InlineData("00:04:05", "4m 5s", "4m 5s", "4m 5s ago", "0h ago", "04:05")]
    [InlineData("00:00:00", "0s", "0s", "0s ago", "0h ago", "00:00")]
    public void DurationsAsTexts(string span, string shortText, string withZero, string passed, string inHours, string clock)
    {
        var time = TimeSpan.Parse(span);
        Assert.Equal(shortText, TimeControl.GetTimeFormatShort(time, false));
        // The flag keeps a smaller unit that is zero: one day and 30 minutes gives "1d 0h" instead
        // of "1d".
        Assert.Equal(withZero, TimeControl.GetTimeFormatShort(time, true));
        Assert.Equal(passed, TimeControl.GetTimeFormat_TimePass(time));
        // Hours are the smallest unit here, so four minutes become "0h ago".
        Assert.Equal(inHours, TimeControl.GetTimeFormat_TimePass_MinUnitHour(time));
        // The clock has two fields and drops the days: hours and minutes when there are hours,
        // otherwise minutes and seconds. So 03:00:59 gives "03:00" and 00:04:05 gives "04:05".
        Assert.Equal(clock, TimeControl.GetTimeFormat0(time));
    }

    [Fact]
    public void AClockThatRunsAheadGivesANegativeAge() =>
        Assert.Equal("-7s ago", TimeControl.GetTimeFormat_TimePass(TimeSpan.FromSeconds(-7)));
}
