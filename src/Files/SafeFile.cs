using System.Text;

namespace Files;

/// <summary>
/// Replaces files so that a crash leaves the old or the new one, never half of one. Virus scanners, backups and a second program of ours hold a file for
/// moments, and Windows then refuses to replace, read or delete it, so that is tried again for a while.
/// </summary>
public static class SafeFile
{
    private const int MostTries = 20;

    /// <summary>The codes of Windows for a file that another program uses.</summary>
    private const int AccessDenied = 5, SharingViolation = 32, LockViolation = 33;

    /// <summary>The same of other systems, for a lock.</summary>
    private const int WouldBlockOnLinux = 11, WouldBlockOnMac = 35;

    private static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(25);

    /// <inheritdoc cref="Write(string, Action{Stream}, bool, bool)"/>
    public static void Write(string file, string text, bool secret = false, bool canWait = true) => Write(file, Encoding.UTF8.GetBytes(text), secret, canWait);

    /// <inheritdoc cref="Write(string, Action{Stream}, bool, bool)"/>
    public static void Write(string file, byte[] bytes, bool secret = false, bool canWait = true) =>
        Write(file, stream => stream.Write(bytes), secret, canWait);

    /// <param name="write">Writes the new content.</param>
    /// <param name="secret">Only this user can read the file, and it outlives a power cut: without it an account may be lost.</param>
    /// <param name="canWait">False for a caller that tries again later.</param>
    public static void Write(string file, Action<Stream> write, bool secret = false, bool canWait = true)
    {
        var beside = WriteBeside(file, write, secret);
        try
        {
            Replace(beside, file, canWait);
        }
        catch
        {
            Discard(beside, canWait);
            throw;
        }
    }

    /// <summary>Leaves a file alone that is there already, also one that another program makes at this moment.</summary>
    public static bool TryCreate(string file, byte[] bytes, bool secret)
    {
        var beside = WriteBeside(file, stream => stream.Write(bytes), secret);
        try
        {
            Try(() => File.Move(beside, file), canWait: true);
            return true;
        }
        catch (Exception fault)
        {
            Discard(beside);
            if (fault is IOException && File.Exists(file)) return false;
            throw;
        }
    }

    /// <summary>Moves a new file to where the old one is.</summary>
    /// <param name="canWait">See <see cref="Write(string, Action{Stream}, bool, bool)"/>.</param>
    public static void Replace(string made, string file, bool canWait = true) => Try(() => File.Move(made, file, overwrite: true), canWait);

    /// <summary>Opens a file that only one program may use at a time.</summary>
    /// <returns><c>null</c> while another one holds it.</returns>
    public static FileStream? TryHold(string file)
    {
        var inUse = OperatingSystem.IsWindows() ? SharingViolation : OperatingSystem.IsMacOS() ? WouldBlockOnMac : WouldBlockOnLinux;
        try
        {
            return new FileStream(file, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException fault) when ((fault.HResult & 0xFFFF) == inUse)
        {
            return null;
        }
    }

    public static void Delete(string file) => Try(() => File.Delete(file), canWait: true);

    public static string ReadText(string file)
    {
        var text = "";
        Try(() => text = File.ReadAllText(file), canWait: true);
        return text;
    }

    /// <summary>The lines that aren't blank; none if there is no such file.</summary>
    public static string[] ReadLines(string file) =>
        File.Exists(file) ? ReadText(file).Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries) : [];

    public static void WriteLines(string file, IEnumerable<string> lines) =>
        Write(file, string.Concat(lines.Select(static line => line + Environment.NewLine)));

    private static string WriteBeside(string file, Action<Stream> write, bool secret)
    {
        var beside = $"{file}.{Environment.ProcessId}-{Environment.CurrentManagedThreadId}.new";
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (secret && !OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        try
        {
            using var stream = new FileStream(beside, options);
            write(stream);
            stream.Flush(flushToDisk: secret);
        }
        catch
        {
            // The disk may be full.
            Discard(beside);
            throw;
        }
        return beside;
    }

    /// <summary>Deletes a new file that didn't get to its place. The caller reports why it didn't.</summary>
    private static void Discard(string beside, bool canWait = true)
    {
        try
        {
            Try(() => File.Delete(beside), canWait);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            // Another program still reads it. The next write of this thread takes its place.
        }
    }

    private static void Try(Action act, bool canWait)
    {
        for (var tries = 1; ; tries++)
        {
            try
            {
                act();
                return;
            }
            catch (Exception fault) when (canWait && tries < MostTries && IsHeld(fault))
            {
                Thread.Sleep(Pause);
            }
        }
    }

    private static bool IsHeld(Exception fault) =>
        OperatingSystem.IsWindows() && (fault.HResult & 0xFFFF) is AccessDenied or SharingViolation or LockViolation;
}
