using System.Runtime.InteropServices;
using System.Runtime.Versioning;
using Files;

namespace Engine;

/// <summary>
/// Keeps a data folder to one game. Whoever starts the game again only calls the first one, whose window then comes to the front. The call is a file, which
/// works alike on every system.
/// </summary>
public sealed partial class RunningGame : IDisposable
{
    private const int AnyProcess = -1;

    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(10), Pause = TimeSpan.FromMilliseconds(50);

    private readonly FileStream hold;
    private readonly string callFile;

    private RunningGame(FileStream hold, string callFile) => (this.hold, this.callFile) = (hold, callFile);

    /// <summary>Called with what the later start was given.</summary>
    public Action<string>? WhenCalled { get; set; }

    /// <param name="given">What this start was given for the game to open, such as a link.</param>
    /// <returns><c>null</c> if another game has the folder and has answered.</returns>
    /// <exception cref="PlatformException">The other game doesn't answer, or the folder can't be used.</exception>
    public static RunningGame? Begin(string dataFolder, string given = "")
    {
        try
        {
            Directory.CreateDirectory(dataFolder);
            return TakeOrCall(Path.Combine(dataFolder, "game.lock"), Path.Combine(dataFolder, "game.call"), given);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            throw PlatformException.OfDataFolder(fault);
        }
    }

    public void Dispose() => hold.Dispose();

    /// <summary>Answers a call, if there is one.</summary>
    internal void Answer(GameWindow window)
    {
        if (!File.Exists(callFile)) return;
        string given;
        try
        {
            given = File.ReadAllText(callFile);
            window.Raise();
            // The caller waits for this.
            File.Delete(callFile);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            // Another program holds the file. The next call of this method tries again.
            return;
        }
        WhenCalled?.Invoke(given);
    }

    private static RunningGame? TakeOrCall(string holdFile, string callFile, string given)
    {
        var hasCalled = false;
        for (var waited = TimeSpan.Zero; waited < Patience; waited += Pause)
        {
            // The other game may be about to end.
            if (SafeFile.TryHold(holdFile) is { } hold)
            {
                SafeFile.Delete(callFile);
                return new RunningGame(hold, callFile);
            }
            if (hasCalled && !File.Exists(callFile)) return null;
            if (!hasCalled)
            {
                // Windows lets only the program in front, which is this one now, pass that place on.
                if (OperatingSystem.IsWindows()) AllowSetForegroundWindow(AnyProcess);
                SafeFile.Write(callFile, given);
                hasCalled = true;
            }
            Thread.Sleep(Pause);
        }
        SafeFile.Delete(callFile);
        throw new PlatformException("It is open already, but doesn't answer. Close that window first, or wait a minute.")
            .InChinese("遊戲已經開著，但沒有回應。請先關閉那個視窗，或稍等一分鐘。");
    }

    [SupportedOSPlatform("windows")]
    [LibraryImport("user32")]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool AllowSetForegroundWindow(int process);
}
