namespace ZarnGame;

/// <summary>Dates that are short enough for buttons, rows and lists.</summary>
public static class StaticTimeStringConvertor
{
    /// <summary>"12/31 18:05".</summary>
    public static string ToSimple_MonthToMinute(DateTime time) => time.GetFormatedTime("MM/dd HH:mm");

    /// <summary>"12/31 18:05 ~ 01/02 09:00".</summary>
    public static string ToSimpleSpan(DateTime start, DateTime end) => $"{ToSimple_MonthToMinute(start)} ~ {ToSimple_MonthToMinute(end)}";
}
