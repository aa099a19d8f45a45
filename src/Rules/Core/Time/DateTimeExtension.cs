using System.Globalization;

namespace ZarnGame;

/// <summary>Dates and times as players of each language write them.</summary>
public static class DateTimeExtension
{
    public const string TIME_FORMAT = "hh:mm tt";
    public const string TIME_FORMAT_CHINESE = "tt hh:mm";
    public const string DATE_TIME_FORMAT = "MM/dd(ddd) hh:mm tt";
    public const string YEAR_DATE_TIME_FORMAT = "yyyy/MM/dd(ddd) hh:mm tt";

    private const string WEEKLY_FORMAT = "ddd HH:mm";

    private const string DayCategory = "DayOfWeek";
    private const int DaysOfWeek = 7;

    public static string LanguageName => Localizer.LanguageName;

    /// <summary>The short names of the days, Sunday first.</summary>
    public static string[] WEEKDAY_FORMAT =>
        [.. Enumerable.Range(0, DaysOfWeek).Select(static day => Localizer.GetLocalization(DayCategory, day.ToString()))];

    public static bool IsInRange(this DateTime check, DateTime start, DateTime end) => start <= check && check <= end;

    public static bool IsSameYear(this DateTime a, DateTime b) => a.Year == b.Year;

    public static bool IsSameDate(this DateTime a, DateTime b) => a.Date == b.Date;

    /// <summary>The program carries no data of cultures, so what their dates need stands here.</summary>
    public static CultureInfo GetCultureInfo(string language)
    {
        var culture = (CultureInfo)CultureInfo.InvariantCulture.Clone();
        var format = culture.DateTimeFormat;
        if (IsChinese(language))
        {
            format.AMDesignator = "上午";
            format.PMDesignator = "下午";
        }
        string[] days = WEEKDAY_FORMAT;
        if (Array.TrueForAll(days, static day => day != "")) format.AbbreviatedDayNames = days;
        return culture;
    }

    public static string GetCultureSpecificFormat(string format, string language) =>
        IsChinese(language) ? format.Replace(TIME_FORMAT, TIME_FORMAT_CHINESE) : format;

    public static string GetFormatedTime(this DateTime date, string? format = null, string? language = null)
    {
        language ??= LanguageName;
        return date.OnPlayersClock().ToString(GetCultureSpecificFormat(format ?? DATE_TIME_FORMAT, language), GetCultureInfo(language));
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
    public static string GetTrimmedFormatedTime(this DateTime date, DateTime reference, string? language = null)
    {
        var (shown, shownReference) = (date.OnPlayersClock(), reference.OnPlayersClock());
        string format = shown.IsSameDate(shownReference) ? TIME_FORMAT : shown.IsSameYear(shownReference) ? DATE_TIME_FORMAT : YEAR_DATE_TIME_FORMAT;
        return date.GetFormatedTime(format, language);
    }

    public static (string Start, string End) GetStartAndEndTrimmedFormatedTime(DateTime start, DateTime end, DateTime reference, string? language = null) =>
        (start.GetTrimmedFormatedTime(reference, language), end.GetTrimmedFormatedTime(start, language));

    public static (string Start, string End) GetStartAndEndTrimmedFormatedTime(DateRange range, DateTime reference, string? language = null) =>
        GetStartAndEndTrimmedFormatedTime(range.startTime, range.endTime, reference, language);

    private static bool IsChinese(string language) => language is "zh" or "cn";
}
