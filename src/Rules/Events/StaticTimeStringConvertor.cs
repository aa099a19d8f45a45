using System.Globalization;

namespace ZarnGame;

public static class StaticTimeStringConvertor
{
    /// <summary>"12/31 18:05", with the separators of the current culture.</summary>
    public static string ToSimple_MonthToMinute(DateTime time) => time.OnPlayersClock().ToString("MM/dd HH:mm", CultureInfo.CurrentCulture);
}
