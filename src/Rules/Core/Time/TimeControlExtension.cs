namespace ZarnGame;

public static class TimeControlExtension
{
    public static bool CanRequestNew(this DateTime time, TimeSpan interval) => TimeControl.GetNowTime() - time > interval;
}
