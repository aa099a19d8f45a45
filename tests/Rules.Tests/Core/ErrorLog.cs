using System.Collections.Concurrent;

/// <summary>Catches logged errors.</summary>
internal static class ErrorLog
{
    /// <summary>The errors that the action logs and that contain the text.</summary>
    public static List<string> During(string text, Action action)
    {
        var logged = new ConcurrentQueue<string>();
        var context = new GameContext(TimeProvider.System, seed: 0) { Log = LogSinks.StandardError with { Error = logged.Enqueue } };
        using (context.Enter()) action();
        return [.. logged.Where(message => message.Contains(text))];
    }
}
