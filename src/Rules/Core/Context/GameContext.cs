using System.Collections.Concurrent;

namespace ZarnGame;

/// <summary>
/// The clock, random source, log, language and tables of one client, server or room. <see cref="TimeControl"/>,
/// <see cref="RandomGenerator"/>, <see cref="MorviaLogger"/>, <see cref="Localizer"/> and the table managers all read
/// the context that was entered last. It flows into every task and thread that is started from there.
/// </summary>
public sealed class GameContext
{
    // An AsyncLocal is too slow for the battle's table look-ups, so each thread keeps a copy of its value.
    [ThreadStatic] private static GameContext? onThisThread;
    private static readonly AsyncLocal<GameContext?> Entered = new(static change => onThisThread = change.CurrentValue);

    /// <summary>Serves tools and tests that enter no context.</summary>
    private static readonly GameContext Process = new(new Shared(TimeProvider.System, new TableSet()), random: null);

    private readonly Shared shared;

    /// <param name="seed"><c>null</c> for draws that can't be foreseen.</param>
    /// <param name="tables"><c>null</c> takes the tables of the current context.</param>
    public GameContext(TimeProvider clock, int? seed, TableSet? tables = null)
        : this(new Shared(clock, tables ?? Current.Tables), seed is { } given ? new SharedRandom(given) : new SecureRandom())
    {
    }

    private GameContext(Shared shared, SeededRandom? random) => (this.shared, Random) = (shared, random);

    public static GameContext Current => onThisThread ?? Process;

    public TimeProvider Clock => shared.Clock;

    public LogSinks Log { get => shared.Log; set => shared.Log = value; }

    /// <summary>The code of the language that <see cref="Localizer"/> serves.</summary>
    public string Language
    {
        get => Texts.Language;
        set
        {
            Texts.Language = value;
            Texts.Categories = null;
        }
    }

    /// <summary>A set never changes; a client that downloads other tables puts a new set here.</summary>
    public TableSet Tables
    {
        get => shared.Tables;
        set
        {
            shared.Tables = value;
            Texts.Categories = null;
        }
    }

    /// <summary><c>null</c> in the process's own context, which has no fixed seed.</summary>
    internal SeededRandom? Random { get; private set; }

    /// <summary>How far the server's clock is ahead of <see cref="Clock"/>.</summary>
    internal TimeSpan ServerOffset { get => shared.ServerOffset; set => shared.ServerOffset = value; }

    /// <summary>The moment at which <see cref="TimeControl"/> stands still; <c>null</c> if it runs.</summary>
    internal DateTime? FixedTime { get; private init; }

    internal ContextTexts Texts => shared.Texts;

    /// <summary>Makes this the current context until the scope is disposed.</summary>
    public Scope Enter()
    {
        var outer = onThisThread;
        Entered.Value = this;
        return new Scope(outer);
    }

    /// <summary>A context for a room or a search: it has its own random source and shares everything else with this one.</summary>
    public GameContext WithRandom(SeededRandom source) => new(shared, source);

    /// <summary>This context with the time standing still, for repeating what the server did at that moment.</summary>
    public GameContext At(DateTime serverTime) => new(shared, Random) { FixedTime = serverTime };

    /// <summary>Starts the random source again from the seed.</summary>
    public void Reseed(int seed) => Random = new SharedRandom(seed);

    /// <summary>This context's one instance of a class, created on first use.</summary>
    public T Get<T>() where T : class, new() => (T)shared.Instances.GetOrAdd(typeof(T), static _ => new T());

    public readonly struct Scope(GameContext? outer) : IDisposable
    {
        public void Dispose() => Entered.Value = outer;
    }

    private sealed class Shared(TimeProvider clock, TableSet tables)
    {
        public readonly TimeProvider Clock = clock;
        public readonly ContextTexts Texts = new();
        public readonly ConcurrentDictionary<Type, object> Instances = new();
        public TableSet Tables = tables;
        public LogSinks Log = LogSinks.StandardError;
        public TimeSpan ServerOffset;
    }
}
