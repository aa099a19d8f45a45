namespace ZarnGame;

/// <summary>Where the messages of a <see cref="GameContext"/> go. The sinks may be called from any thread.</summary>
public sealed record LogSinks(Action<string> Info, Action<string> Warning, Action<string> Error)
{
    /// <summary>Drops information, and writes warnings and errors to the standard error stream.</summary>
    public static LogSinks StandardError { get; } =
        new(static _ => { }, static message => Console.Error.WriteLine(message), static message => Console.Error.WriteLine(message));
}
