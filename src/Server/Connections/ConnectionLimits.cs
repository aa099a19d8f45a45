namespace ZarnGame.Server;

/// <summary>A connection that breaks one of these is dropped. See also <see cref="DataPartTable.MaxUnfinished"/> and the network listeners.</summary>
public sealed record ConnectionLimits
{
    /// <summary>Characters of one request, and of all unfinished requests together.</summary>
    public int MessageLength { get; init; } = 256_000;

    public int RequestsPerSecond { get; init; } = 100;

    /// <summary>How many requests may arrive at once after a quiet time.</summary>
    public int RequestBurst { get; init; } = 300;

    public TimeSpan TimeUntilLogin { get; init; } = TimeSpan.FromSeconds(30);

    public int FailedLogins { get; init; } = 5;

    /// <summary>Connections to the whole server.</summary>
    public int Connections { get; init; } = 2000;
}
