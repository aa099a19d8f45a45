using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;
using System.Text;

namespace ZarnGame.Server;

/// <summary>How long the machine has been on, sleep included. Unlike the date, nobody can set it.</summary>
/// <param name="Boot">Differs whenever the machine may have been off in between.</param>
public readonly record struct MachineUptime(string Boot, TimeSpan Length)
{
    /// <summary>Unlike the clock that the runtime reads, it goes on while the machine sleeps. Each system has its own number for it.</summary>
    private static readonly int ClockSinceBoot = OperatingSystem.IsMacOS() ? 4 : 7;

    private static readonly Lazy<string> ThisBoot = new(static () => FindBoot() ?? $"{Guid.NewGuid()}");

    /// <summary><c>null</c> on systems that don't tell.</summary>
    public static MachineUptime? Read()
    {
        if (OperatingSystem.IsWindows()) return new(ThisBoot.Value, TimeSpan.FromMilliseconds(Environment.TickCount64));
        if (!(OperatingSystem.IsLinux() || OperatingSystem.IsMacOS()) || GetTime(ClockSinceBoot, out var time) != 0) return null;
        return new(ThisBoot.Value, TimeSpan.FromSeconds(time.Seconds) + TimeSpan.FromMicroseconds(time.Nanoseconds / 1000));
    }

    private static string? FindBoot()
    {
        const string Linux = "/proc/sys/kernel/random/boot_id";
        try
        {
            return OperatingSystem.IsWindows() ? FindDesktop() : OperatingSystem.IsMacOS() ? FindBootOfMac() : File.ReadAllText(Linux).Trim();
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or Win32Exception or InvalidOperationException or TypeLoadException)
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

    private static string? FindBootOfMac()
    {
        var id = new byte[64];
        nint length = id.Length;
        return ReadSetting("kern.bootsessionuuid", id, ref length, 0, 0) == 0 ? Encoding.ASCII.GetString(id, 0, (int)length).TrimEnd('\0') : null;
    }

    [DllImport("libc", EntryPoint = "sysctlbyname")]
    private static extern int ReadSetting([MarshalAs(UnmanagedType.LPStr)] string name, byte[] value, ref nint length, nint newValue, nint newLength);

    [DllImport("libc", EntryPoint = "clock_gettime")]
    private static extern int GetTime(int clock, out TimeSpec time);

    private readonly record struct TimeSpec(long Seconds, long Nanoseconds);
}
