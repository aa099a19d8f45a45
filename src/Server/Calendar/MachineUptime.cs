using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace ZarnGame.Server;

/// <summary>How long the machine has been on, sleep included. Unlike the date, nobody can set it.</summary>
/// <param name="Boot">Differs whenever the machine may have been off in between.</param>
public readonly record struct MachineUptime(string Boot, TimeSpan Length)
{
    /// <summary>Unlike the clock that the runtime reads, it goes on while the machine sleeps.</summary>
    private const int ClockSinceBoot = 7;

    private static readonly Lazy<string> ThisBoot = new(static () => FindBoot() ?? $"{Guid.NewGuid()}");

    /// <summary><c>null</c> on systems that don't tell.</summary>
    public static MachineUptime? Read()
    {
        if (OperatingSystem.IsWindows()) return new(ThisBoot.Value, TimeSpan.FromMilliseconds(Environment.TickCount64));
        if (!OperatingSystem.IsLinux() || GetTime(ClockSinceBoot, out var time) != 0) return null;
        return new(ThisBoot.Value, TimeSpan.FromSeconds(time.Seconds) + TimeSpan.FromMicroseconds(time.Nanoseconds / 1000));
    }

    private static string? FindBoot()
    {
        const string Linux = "/proc/sys/kernel/random/boot_id";
        try
        {
            return OperatingSystem.IsWindows() ? FindDesktop() : File.ReadAllText(Linux).Trim();
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or Win32Exception or InvalidOperationException)
        {
            return null;
        }
    }

    /// <summary>Windows doesn't number its starts. But its desktop is a program that runs from the login to the logout.</summary>
    private static string? FindDesktop()
    {
        using var self = Process.GetCurrentProcess();
        return Process.GetProcessesByName("explorer").Where(program => program.SessionId == self.SessionId)
            .OrderBy(static program => program.StartTime)
            .Select(static program => $"{program.Id} {program.StartTime.ToFileTimeUtc()}")
            .FirstOrDefault();
    }

    [DllImport("libc", EntryPoint = "clock_gettime")]
    private static extern int GetTime(int clock, out TimeSpec time);

    private readonly record struct TimeSpec(long Seconds, long Nanoseconds);
}
