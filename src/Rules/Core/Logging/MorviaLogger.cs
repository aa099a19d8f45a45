namespace ZarnGame;

/// <summary>The logging front of the rules: the <see cref="LogSinks"/> of the current <see cref="GameContext"/>.</summary>
public static class MorviaLogger
{
    public static Action<string> m_logger { get => Sinks.Info; set => Sinks = Sinks with { Info = value }; }

    public static Action<string> m_warnLogger { get => Sinks.Warning; set => Sinks = Sinks with { Warning = value }; }

    public static Action<string> m_errorLogger { get => Sinks.Error; set => Sinks = Sinks with { Error = value }; }

    private static LogSinks Sinks { get => GameContext.Current.Log; set => GameContext.Current.Log = value; }

    /// <summary>Tracing of match-making: silent in this build.</summary>
    public static void LogMM(string text) { }
}
