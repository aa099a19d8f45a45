namespace ZarnGame;

/// <summary>Durations as texts, the same on every screen: a number and its unit, and a smaller unit after a blank.</summary>
public static partial class TimeControl
{
    private const string Words = "TimeFormat1";

    /// <summary>The two largest units; the second one only when it is not 0 or with <paramref name="showZero"/>.</summary>
    public static string GetTimeFormatShort(TimeSpan span, bool showZero)
    {
        var (value, unit) =
            span.TotalDays >= 1 ? (span.Hours, "Hour") :
            span.TotalHours >= 1 ? (span.Minutes, "Minute") :
            span.TotalMinutes >= 1 ? (span.Seconds, "Second") : (0, "");
        var largest = LargestUnit(span);
        return unit == "" || (value == 0 && !showZero) ? largest : largest + " " + Unit(value, unit);
    }

    /// <summary>The largest unit alone.</summary>
    public static string GetTimeFormatExtremeShort(TimeSpan span, bool showZero) => LargestUnit(span);

    /// <summary>How long ago something was: "3h 0m ago", and whole days from one day on.</summary>
    public static string GetTimeFormat_TimePass(TimeSpan span) =>
        (span.TotalDays >= 1 ? LargestUnit(span) : GetTimeFormatShort(span, showZero: true)) + Ago;

    public static string GetTimeFormat_TimePass_MinUnitMinute(TimeSpan span) =>
        span.TotalHours >= 1 ? GetTimeFormat_TimePass(span) : Unit(span.Minutes, "Minute") + Ago;

    public static string GetTimeFormat_TimePass_MinUnitHour(TimeSpan span)
    {
        var hours = Unit(span.Hours, "Hour");
        return (span.TotalDays >= 1 ? Unit(span.Days, "Day") + " " + hours : hours) + Ago;
    }

    /// <summary>A countdown such as "04:59": minutes and seconds, or hours and minutes once there is an hour.</summary>
    public static string GetTimeFormat0(TimeSpan span) => span.Hours == 0
        ? string.Format("{0:00}:{1:00}", span.Minutes, span.Seconds)
        : string.Format("{0:00}:{1:00}", span.Hours, span.Minutes);

    private static string Ago => Localizer.GetLocalization(Words, "Ago");

    private static string LargestUnit(TimeSpan span) =>
        span.TotalDays >= 1 ? Unit(span.Days, "Day") :
        span.TotalHours >= 1 ? Unit(span.Hours, "Hour") :
        span.TotalMinutes >= 1 ? Unit(span.Minutes, "Minute") :
        Unit((long)span.TotalSeconds, "Second");

    private static string Unit(long value, string unit) =>
        value.ToString("0") + Localizer.GetLocalization(Words, unit);
}
