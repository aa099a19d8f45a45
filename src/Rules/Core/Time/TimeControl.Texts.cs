namespace ZarnGame;

/// <summary>Durations as texts: a number directly followed by its unit, and a smaller unit after a blank.</summary>
public static partial class TimeControl
{
    private const string ShortWords = "TimeFormat1";
    private const string LongWords = "TimeFormat2";

    /// <summary>The two largest units; the second one only when it is not 0 or with <paramref name="showZero"/>.</summary>
    public static string GetTimeFormatShort(TimeSpan span, bool showZero) => TwoUnits(span, showZero, ShortWords);

    public static string GetTimeFormatLong(TimeSpan span, bool showZero) => TwoUnits(span, showZero, LongWords);

    /// <summary>The largest unit alone.</summary>
    public static string GetTimeFormatExtremeShort(TimeSpan span, bool showZero) => LargestUnit(span, ShortWords);

    /// <summary>How long ago something was: "3h 0m ago" with the long words, whole days from one day on.</summary>
    public static string GetTimeFormat_TimePass(TimeSpan span) => TimePass(span, LongWords);

    public static string GetTimeFormatShort_TimePass(TimeSpan span) => TimePass(span, ShortWords);

    public static string GetTimeFormat_TimePass_MinUnitMinute(TimeSpan span) =>
        span.TotalHours >= 1 ? GetTimeFormat_TimePass(span) : Unit(span.Minutes, "Minute", LongWords) + Ago;

    public static string GetTimeFormat_TimePass_MinUnitHour(TimeSpan span)
    {
        string hours = Unit(span.Hours, "Hour", LongWords);
        return (span.TotalDays >= 1 ? Unit(span.Days, "Day", LongWords) + " " + hours : hours) + Ago;
    }

    /// <summary>A countdown such as "04:59": minutes and seconds, or hours and minutes once there is an hour.</summary>
    public static string GetTimeFormat0(TimeSpan span) => span.Hours == 0
        ? string.Format("{0:00}:{1:00}", span.Minutes, span.Seconds)
        : string.Format("{0:00}:{1:00}", span.Hours, span.Minutes);

    private static string Ago => Localizer.GetLocalization(LongWords, "Ago");

    private static string TimePass(TimeSpan span, string words) =>
        (span.TotalDays >= 1 ? LargestUnit(span, words) : TwoUnits(span, true, words)) + Ago;

    private static string TwoUnits(TimeSpan span, bool showZero, string words)
    {
        var (value, unit) =
            span.TotalDays >= 1 ? (span.Hours, "Hour") :
            span.TotalHours >= 1 ? (span.Minutes, "Minute") :
            span.TotalMinutes >= 1 ? (span.Seconds, "Second") : (0, "");
        string largest = LargestUnit(span, words);
        return unit == "" || (value == 0 && !showZero) ? largest : largest + " " + Unit(value, unit, words);
    }

    private static string LargestUnit(TimeSpan span, string words) =>
        span.TotalDays >= 1 ? Unit(span.Days, "Day", words) :
        span.TotalHours >= 1 ? Unit(span.Hours, "Hour", words) :
        span.TotalMinutes >= 1 ? Unit(span.Minutes, "Minute", words) :
        Unit((long)span.TotalSeconds, "Second", words);

    private static string Unit(long value, string unit, string words) =>
        value.ToString("0") + Localizer.GetLocalization(words, unit);
}
