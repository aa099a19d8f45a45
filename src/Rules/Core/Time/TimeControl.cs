namespace ZarnGame;

/// <summary>The one clock of rules and screens: the device's local time, corrected by the server's at login.</summary>
public static partial class TimeControl
{
#pragma warning disable RS0030 // The banned clock's one home.
    private static readonly DeviceClock Machine = new(() => DateTime.Now);
#pragma warning restore RS0030
    [ThreadStatic] private static DeviceClock? here;

    private static DeviceClock Device => here ?? Machine;

    /// <summary>From now on this thread reads the given clock. A player's screens have one of their own.</summary>
    public static void UseHere(Func<DateTime> clock) => here = new DeviceClock(clock);

    public static void SetServerDatetime(DateTime serverTime) => Device.ServerOffset = serverTime - Device.Read();

    public static DateTime GetNowTime() => Device.Read() + Device.ServerOffset;

    private sealed class DeviceClock(Func<DateTime> read)
    {
        public Func<DateTime> Read { get; } = read;

        public TimeSpan ServerOffset { get; set; }
    }
}
