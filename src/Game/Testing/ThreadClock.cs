using System.Diagnostics;
using System.Runtime.InteropServices;

namespace ZarnGame.Game;

/// <summary>Measures the calling thread's processor time, which other programs on a busy machine don't add to. Outside Linux, the time that passes.</summary>
public static class ThreadClock
{
    private const int ThreadProcessorTime = 3;

    /// <returns>Milliseconds that all threads of the program have used.</returns>
    public static double OfProgram() => Environment.CpuUsage.TotalTime.TotalMilliseconds;

    /// <returns>Milliseconds.</returns>
    public static double Time(Action work)
    {
        var start = Now();
        work();
        return Now() - start;
    }

    public static double Now() => OperatingSystem.IsLinux() && GetTime(ThreadProcessorTime, out var time) == 0
        ? (time.Seconds * 1e3) + (time.Nanoseconds / 1e6)
        : Stopwatch.GetTimestamp() * 1e3 / Stopwatch.Frequency;

    [DllImport("libc", EntryPoint = "clock_gettime")]
    private static extern int GetTime(int clock, out TimeSpec time);

    private readonly record struct TimeSpec(long Seconds, long Nanoseconds);
}
