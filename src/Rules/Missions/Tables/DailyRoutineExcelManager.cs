namespace Morvia.Game.Entity;

/// <summary>When things are renewed each day. An unknown routine is renewed a day from now.</summary>
public sealed class DailyRoutineExcelManager : ExcelManager<DailyRoutineExcelManager, DailyRoutineExcelEntity, int>
{
    public const string NewMissions = "AddNewMissionRoutine";
    public const string NewGifts = "RefreshDailyRewardRoutine";

    private static readonly TimeSpan Day = TimeSpan.FromDays(1);

    private readonly RowGroups<string, DailyRoutineExcelEntity> byRoutine;

    public DailyRoutineExcelManager() => byRoutine = GroupBy(static row => row.jobClassName);

    public List<DailyRoutineExcelEntity> GetAllTimeSpanByClassName(string routine) => byRoutine.Find(routine) ?? [];

    public DateTime GetNextUpdateTime(string routine) => Next(routine, TimeControl.GetNowTime()).Time;

    /// <summary>The time of day of the next renewal.</summary>
    public TimeSpan GetNextUpdateTimeSpan(string routine) =>
        (Next(routine, TimeControl.GetNowTime()).Row ?? byRoutine.Find(routine)?[0])?.updateTimeSpan ?? TimeSpan.Zero;

    /// <summary>The time until the next renewal.</summary>
    public TimeSpan GetNearestTimeSpanByClassName(string routine)
    {
        var now = TimeControl.GetNowTime();
        return Next(routine, now).Time - now;
    }

    /// <summary>The time until the next renewal; zero for an unknown routine.</summary>
    public TimeSpan GetTimeToNearestTimeSpan(string routine) => byRoutine.Find(routine) == null ? TimeSpan.Zero : GetNearestTimeSpanByClassName(routine);

    private static DateTime NextAt(TimeSpan timeOfDay, DateTime now) => now > now.Date + timeOfDay ? now.Date + timeOfDay + Day : now.Date + timeOfDay;

    private (DateTime Time, DailyRoutineExcelEntity? Row) Next(string routine, DateTime now)
    {
        var row = GetAllTimeSpanByClassName(routine).MinBy(row => NextAt(row.updateTimeSpan, now));
        return row != null && NextAt(row.updateTimeSpan, now) < now + Day ? (NextAt(row.updateTimeSpan, now), row) : (now + Day, null);
    }
}
