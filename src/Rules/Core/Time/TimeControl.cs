namespace ZarnGame;

/// <summary>The one clock of rules and screens: the device's local time, corrected by the server's at login.</summary>
public static partial class TimeControl
{
    static TimeSpan s_serverOffset;

    public static void SetServerDatetime(DateTime serverTime) => s_serverOffset = serverTime - DeviceTime;

    public static DateTime GetNowTime() => DeviceTime + s_serverOffset;

#pragma warning disable RS0030 // The banned clock's one home.
    static DateTime DeviceTime => DateTime.Now;
#pragma warning restore RS0030
}
