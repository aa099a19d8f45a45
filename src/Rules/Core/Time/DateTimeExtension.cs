using System.Globalization;

namespace ZarnGame;

/// <summary>
/// Dates and times by the player's clock, written the same on every screen: "2026/12/29", "12/29(Tue) 18:05", in Chinese "12/29（週二）18:05",
/// and where room is short, "12/29 18:05" from <see cref="StaticTimeStringConvertor"/>.
/// </summary>
public static class DateTimeExtension
{
    public const string TIME_FORMAT = "HH:mm";
    public const string DATE_FORMAT = "yyyy/MM/dd";
    public const string DAY_FORMAT = "MM/dd(ddd)";
    public const string YEAR_DAY_FORMAT = "yyyy/MM/dd(ddd)";
    public const string DATE_TIME_FORMAT = "MM/dd(ddd) HH:mm";
    public const string YEAR_DATE_TIME_FORMAT = "yyyy/MM/dd(ddd) HH:mm";
    public const string WEEKDAY_ONLY = "ddd";

    private const string WEEKLY_FORMAT = "ddd HH:mm";
    private const string DayCategory = "DayOfWeek";
    private const int DaysOfWeek = 7;

    /// <summary>The short names of the days, Sunday first.</summary>
    public static string[] WEEKDAY_FORMAT =>
        [.. Enumerable.Range(0, DaysOfWeek).Select(static day => Localizer.GetLocalization(DayCategory, day.ToString()))];

    public static bool IsInRange(this DateTime check, DateTime start, DateTime end) => start <= check && check <= end;

    public static bool IsSameYear(this DateTime a, DateTime b) => a.Year == b.Year;

    public static bool IsSameDate(this DateTime a, DateTime b) => a.Date == b.Date;

    public static string GetFormatedTime(this DateTime date, string format = DATE_TIME_FORMAT)
    {
        // Wide brackets bring their own room.
        var localized = format.Replace("(ddd)", Localizer.GetLocalization(DayCategory, "InDate")).Replace("） ", "）");
        return date.OnPlayersClock().ToString(localized, GetCultureInfo());
    }

    /// <summary>For what repeats every week: the weekday and the time of day, by the player's clock.</summary>
    public static string GetWeeklyTime(this DateTime date) => date.GetFormatedTime(WEEKLY_FORMAT);

    /// <summary>Fills in "{start}" and "{end}" in a text about something weekly.</summary>
    public static string WithWeeklyTimes(this string text, DateTime start, DateTime end) =>
        text.Replace("{start}", start.GetWeeklyTime()).Replace("{end}", end.GetWeeklyTime());

    /// <summary>This weekday and time in some week.</summary>
    /// <param name="dayOfWeek">0 is a Sunday.</param>
    public static DateTime InAnyWeek(int dayOfWeek, TimeSpan time = default)
    {
        DateTime anySunday = new(2024, 1, 7);
        return anySunday.AddDays(dayOfWeek) + time;
    }

    /// <summary>Formats the date, omitting the parts it shares with the reference date.</summary>
    public static string GetTrimmedFormatedTime(this DateTime date, DateTime reference)
    {
        var (shown, shownReference) = (date.OnPlayersClock(), reference.OnPlayersClock());
        var format = shown.IsSameDate(shownReference) ? TIME_FORMAT : shown.IsSameYear(shownReference) ? DATE_TIME_FORMAT : YEAR_DATE_TIME_FORMAT;
        return date.GetFormatedTime(format);
    }

    public static (string Start, string End) GetStartAndEndTrimmedFormatedTime(DateTime start, DateTime end, DateTime reference) =>
        (start.GetTrimmedFormatedTime(reference), end.GetTrimmedFormatedTime(start));

    public static (string Start, string End) GetStartAndEndTrimmedFormatedTime(DateRange range, DateTime reference) =>
        GetStartAndEndTrimmedFormatedTime(range.startTime, range.endTime, reference);

    /// <summary>The program carries no data of cultures, so the names of the days are texts of its own.</summary>
    private static CultureInfo GetCultureInfo()
    {
        var culture = (CultureInfo)CultureInfo.InvariantCulture.Clone();
        var days = WEEKDAY_FORMAT;
        if (Array.TrueForAll(days, static day => day != "")) culture.DateTimeFormat.AbbreviatedDayNames = days;
        return culture;
    }
}
