using System.Collections.Concurrent;

/// <summary>Catches logged errors. The log is shared, so tests that run at the same time may write to it too.</summary>
internal static class ErrorLog
{
    private static readonly Lock OneAtATime = new();

    /// <summary>The errors logged meanwhile that contain the text.</summary>
    public static List<string> During(string text, Action action)
    {
        lock (OneAtATime)
        {
            var logged = new ConcurrentQueue<string>();
            var old = MorviaLogger.m_errorLogger;
            MorviaLogger.m_errorLogger = logged.Enqueue;
            try { action(); }
            finally { MorviaLogger.m_errorLogger = old; }
            return [.. logged.Where(message => message.Contains(text))];
        }
    }
}
