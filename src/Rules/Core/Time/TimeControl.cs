namespace ZarnGame;

/// <summary>The one clock of rules and screens: the local time of the current <see cref="GameContext"/>, corrected by the server's at login.</summary>
public static partial class TimeControl
{
    private static DateTime DeviceTime => DateTime.SpecifyKind(GameContext.Current.Clock.GetLocalNow().DateTime, DateTimeKind.Local);

    public static void SetServerDatetime(DateTime serverTime) => GameContext.Current.ServerOffset = serverTime - DeviceTime;

    /// <summary>
    /// A moment of the server's clock on the player's own, for texts that name a time of day. The two may lie in different time zones, which differ
    /// by quarters of an hour; what is left is a clock that is slightly wrong, and would only make round times odd.
    /// </summary>
    public static DateTime OnPlayersClock(this DateTime time)
    {
        const double QuartersPerHour = 4;
        var zones = TimeSpan.FromHours(Math.Round(GameContext.Current.ServerOffset.TotalHours * QuartersPerHour) / QuartersPerHour);
        // No two time zones are further apart: the player's calendar is wrong.
        return zones.Duration() > TimeSpan.FromHours(26) || time - DateTime.MinValue < zones.Duration() ? time : time - zones;
    }

    public static DateTime GetNowTime() => GameContext.Current.FixedTime ?? DeviceTime + GameContext.Current.ServerOffset;
}
