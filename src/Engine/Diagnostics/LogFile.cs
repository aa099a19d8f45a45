using Files;

namespace Engine;

/// <summary>Writes every line of the <see cref="Log"/> to a file until it is disposed. The file of the previous run is kept beside it.</summary>
public sealed class LogFile : IDisposable
{
    /// <summary>An error that repeats in every frame must not fill the disk.</summary>
    private const long LargestFile = 20_000_000;

    private readonly Lock gate = new();
    private readonly string path;
    private StreamWriter? writer;

    public LogFile(string path)
    {
        this.path = path;
        Begin();
        Log.Written += Write;
    }

    public void Dispose()
    {
        Log.Written -= Write;
        Close();
    }

    private void Begin()
    {
        Close();
        Try(() =>
        {
            if (File.Exists(path)) SafeFile.Replace(path, Path.ChangeExtension(path, ".previous.log"));
        });
        Try(() => writer = new StreamWriter(path) { AutoFlush = true });
    }

    private void Write(LogLevel level, string text)
    {
        lock (gate)
        {
            Try(() => writer?.WriteLine($"{TimeProvider.System.GetLocalNow():yyyy-MM-dd HH:mm:ss.fff} {level}: {text}"));
            if (writer?.BaseStream.Position > LargestFile) Begin();
        }
    }

    private void Close()
    {
        lock (gate)
        {
            Try(() => writer?.Dispose());
            writer = null;
        }
    }

    /// <summary>The game goes on without its log when the disk is full or read-only.</summary>
    private void Try(Action write)
    {
        try
        {
            write();
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            writer = null;
            Console.Error.WriteLine($"The log is not written to {path}: {fault.Message}");
        }
    }
}
