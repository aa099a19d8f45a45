namespace Engine;

public enum LogLevel
{
    Info,
    Warning,
    Error,
}

/// <summary>One log for the layer and all that stands on it. Any thread may write.</summary>
public static class Log
{
    private static readonly Lock Gate = new();

    /// <summary>Hears every line; tests count errors here.</summary>
    public static event Action<LogLevel, string>? Written;

    /// <summary>The least level that reaches the console; none keeps it clean.</summary>
    public static LogLevel? ConsoleLevel { get; set; } = LogLevel.Info;

    public static void Info(string text) => Write(LogLevel.Info, text);

    public static void Warning(string text) => Write(LogLevel.Warning, text);

    public static void Error(string text) => Write(LogLevel.Error, text);

    public static void Error(string text, Exception fault) => Write(LogLevel.Error, $"{text}: {fault}");

    private static void Write(LogLevel level, string text)
    {
        lock (Gate)
        {
            if (level >= ConsoleLevel)
            {
                var to = level == LogLevel.Info ? Console.Out : Console.Error;
                to.WriteLine(level == LogLevel.Info ? text : $"{level}: {text}");
            }
            Written?.Invoke(level, text);
        }
    }
}
