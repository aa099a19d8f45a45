namespace ZarnGame;

/// <summary>Notable events for the operators' web log, from rules that know no connection.</summary>
public static class CustomWebLog
{
    /// <summary>Set by a client for its own <see cref="GameContext"/>: takes an event's name, its category and more fields. Called from any thread.</summary>
    public static Action<string, string, Dictionary<string, string>?> Send
    {
        get => GameContext.Current.Get<Sink>().Send;
        set => GameContext.Current.Get<Sink>().Send = value;
    }

    private sealed class Sink
    {
        public Action<string, string, Dictionary<string, string>?> Send { get; set; } = static (_, _, _) => { };
    }
}
