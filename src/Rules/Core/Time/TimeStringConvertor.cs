namespace ZarnGame;

/// <summary>Countdowns and clock times of the event screens. The patterns are the same in every language.</summary>
public static class TimeStringConvertor
{
    /// <summary>Hours have as many digits as they need: "26:03:04".</summary>
    public static string TimeSpanToFormat_HH_mm_ss(TimeSpan span) => $"{(long)span.TotalHours}:{span.Minutes:00}:{span.Seconds:00}";

    /// <summary>Minutes have as many digits as they need: "75:03".</summary>
    public static string TimeSpanToFormat_mm_ss(TimeSpan span) => $"{(long)span.TotalMinutes}:{span.Seconds:00}";

    public static string DateTimeToFormat_HH_mm(DateTime time) => time.GetFormatedTime(DateTimeExtension.TIME_FORMAT);

    /// <summary>Drops the date and the seconds, so that times of different days compare.</summary>
    public static DateTime ConvertToHours_Minutes_DateTime(DateTime time) => new(1, 1, 1, time.Hour, time.Minute, 0);

    public static string DateTimeToFormat_Duration_HH_mm(DateTime begin, DateTime end) => $"{DateTimeToFormat_HH_mm(begin)} ~ {DateTimeToFormat_HH_mm(end)}";
}
