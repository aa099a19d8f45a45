using System.Text;

namespace Engine;

/// <summary>Writes small files so that a crash leaves the old or the new text, never half of one.</summary>
internal static class SafeFile
{
    /// <summary>A secret file can be read by this user only, and outlives a power cut: without it an account may be lost.</summary>
    public static void Write(string file, string text, bool secret = false) =>
        File.Move(WriteBeside(file, text, secret), file, overwrite: true);

    /// <summary>Leaves a file alone that is there already, also one that another program makes at this moment.</summary>
    public static bool TryCreate(string file, string text, bool secret)
    {
        var beside = WriteBeside(file, text, secret);
        try
        {
            File.Move(beside, file);
            return true;
        }
        catch (IOException) when (File.Exists(file))
        {
            File.Delete(beside);
            return false;
        }
    }

    private static string WriteBeside(string file, string text, bool secret)
    {
        var beside = $"{file}.{Environment.ProcessId}.new";
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (secret && !OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using var stream = new FileStream(beside, options);
        stream.Write(Encoding.UTF8.GetBytes(text));
        stream.Flush(flushToDisk: secret);
        return beside;
    }
}
