namespace ZarnGame.Server;

public sealed record ServerOptions(string DataFolder)
{
    public TimeProvider Clock { get; init; } = new AwakeClock(TimeProvider.System);

    /// <summary>Makes a run repeatable. Whoever knows it knows every throw and every prize, so players' servers have none.</summary>
    public int? Seed { get; init; }

    public LogSinks Log { get; init; } = LogSinks.StandardError;

    /// <summary><c>null</c> for the shipped content.</summary>
    public TableSet? Tables { get; init; }

    /// <summary>Serve the requests of testers and the back office.</summary>
    public bool ForDevelopers { get; init; }

    /// <summary>Players who register begin with the tutorial's fights instead of the lobby.</summary>
    public bool GuidesNewPlayers { get; init; } = true;

    /// <summary>Compile code and prepare the computer accounts ahead of their first use; see <see cref="ComputerWarmUp"/>.</summary>
    public bool WarmsUp { get; init; }

    public ConnectionLimits Limits { get; init; } = new();

    /// <summary>How long the replay of a battle stays if nothing else keeps it; see <see cref="ReplayExpiry"/>.</summary>
    public TimeSpan ReplaysKept { get; init; } = TimeSpan.FromDays(30);

    /// <summary>The PBKDF2 cost of new passwords.</summary>
    public int PasswordIterations { get; init; } = 210_000;

    /// <summary>For repeatable runs: background work ends inside the step that started it.</summary>
    public bool RunsBackgroundWorkInline { get; init; }

    /// <summary>Fail a transaction that changes a record it only peeked at. This costs what peeking saves, so it is meant for tests.</summary>
    public bool VerifiesPeeks { get; init; }

    /// <summary>Services beside those of this assembly. A handler among them replaces the built-in one for its request.</summary>
    public IReadOnlyList<Type> ExtraServices { get; init; } = [];
}
