namespace ZarnGame;

public static class TimeControlExtension
{
    /// <summary>Whether the last time is longer ago than the interval. A last time that lies ahead is from before the clock was set back.</summary>
    public static bool CanRequestNew(this DateTime time, TimeSpan interval) => (TimeControl.GetNowTime() - time).Duration() > interval;
}
