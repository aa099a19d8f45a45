namespace ZarnGame;

/// <summary>The one clock of rules and screens: the local time of the current <see cref="GameContext"/>, corrected by the server's at login.</summary>
public static partial class TimeControl
{
    private static DateTime DeviceTime => DateTime.SpecifyKind(GameContext.Current.Clock.GetLocalNow().DateTime, DateTimeKind.Local);

    public static void SetServerDatetime(DateTime serverTime) => GameContext.Current.ServerOffset = serverTime - DeviceTime;

    public static DateTime GetNowTime() => GameContext.Current.FixedTime ?? DeviceTime + GameContext.Current.ServerOffset;
}
