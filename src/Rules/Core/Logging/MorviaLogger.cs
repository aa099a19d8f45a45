namespace ZarnGame;

/// <summary>
/// The logging front of the rules. Whoever starts the program points the three sinks at its console; until then
/// warnings and errors go to the standard error stream, so that none is lost.
/// </summary>
public static class MorviaLogger
{
    public static Action<string> m_logger = static _ => { };
    public static Action<string> m_warnLogger = static message => Console.Error.WriteLine(message);
    public static Action<string> m_errorLogger = static message => Console.Error.WriteLine(message);

    /// <summary>Tracing of match-making: silent in this build.</summary>
    public static void LogMM(string text) { }
}
