using System.Runtime.InteropServices;
using System.Runtime.Versioning;

namespace Engine;

/// <summary>
/// On Windows, a program with a window has no console, so that a double click opens nothing else. What is started from a console still prints there.
/// </summary>
public static partial class ParentConsole
{
    private const uint ParentProcess = uint.MaxValue;
    private const uint ReadAndWrite = 0xC0000000;
    private const uint SharedReadAndWrite = 3;
    private const uint OpenExisting = 3;
    private const uint Utf8 = 65001;
    private const int Input = -10, Output = -11, Error = -12;

    /// <summary>To be called before anything is printed. Output that is redirected to a file or a pipe stays so.</summary>
    public static void Attach()
    {
        if (!OperatingSystem.IsWindows()) return;
        var (input, output, error) = (Redirected(Input), Redirected(Output), Redirected(Error));
        // It fails without such a console, and in a program that has one of its own.
        if (AttachConsole(ParentProcess))
        {
            SetStdHandle(Input, input ?? Open("CONIN$"));
            SetStdHandle(Output, output ?? Open("CONOUT$"));
            SetStdHandle(Error, error ?? Open("CONOUT$"));
        }
        // Otherwise names and messages in another script are printed as question marks. Without a console it does nothing.
        SetConsoleOutputCP(Utf8);
    }

    [SupportedOSPlatform("windows")]
    private static nint? Redirected(int stream) => GetStdHandle(stream) is var handle && GetFileType(handle) != 0 ? handle : null;

    [SupportedOSPlatform("windows")]
    private static nint Open(string device) => CreateFile(device, ReadAndWrite, SharedReadAndWrite, 0, OpenExisting, 0, 0);

    [SupportedOSPlatform("windows")]
    [LibraryImport("kernel32")]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool AttachConsole(uint process);

    [SupportedOSPlatform("windows")]
    [LibraryImport("kernel32")]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool SetConsoleOutputCP(uint codePage);

    [SupportedOSPlatform("windows")]
    [LibraryImport("kernel32")]
    private static partial nint GetStdHandle(int stream);

    [SupportedOSPlatform("windows")]
    [LibraryImport("kernel32")]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool SetStdHandle(int stream, nint handle);

    [SupportedOSPlatform("windows")]
    [LibraryImport("kernel32")]
    private static partial uint GetFileType(nint handle);

    [SupportedOSPlatform("windows")]
    [LibraryImport("kernel32", EntryPoint = "CreateFileW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial nint CreateFile(string name, uint access, uint share, nint security, uint creation, uint flags, nint template);
}
