namespace ZarnGame.Server;

/// <summary>
/// What clients may do to a server. A connection that breaks one of the limits is dropped, unless the limit says otherwise. See also
/// <see cref="DataPartTable.MaxUnfinished"/> and the network listeners.
/// </summary>
public sealed record ConnectionLimits
{
    /// <summary>Characters of one request, and of all unfinished requests together.</summary>
    public int MessageLength { get; init; } = 256_000;

    public int RequestsPerSecond { get; init; } = 100;

    /// <summary>How many requests may arrive at once after a quiet time.</summary>
    public int RequestBurst { get; init; } = 300;

    /// <summary>Requests of one connection that wait for their turn.</summary>
    public int RequestsWaiting { get; init; } = 300;

    /// <summary>Seconds of the loop's time that an account may use at once after a quiet time. Beyond that, its requests wait.</summary>
    public double LoopSeconds { get; init; } = 2;

    /// <summary>The part of the loop's time that an account may use all the time.</summary>
    public double LoopShare { get; init; } = 0.05;

    public TimeSpan TimeUntilLogin { get; init; } = TimeSpan.FromSeconds(30);

    public int FailedLogins { get; init; } = 5;

    /// <summary>Connections to the whole server.</summary>
    public int Connections { get; init; } = 2000;

    /// <summary>Connections from one <see cref="Origin"/>, which may be many people behind one router.</summary>
    public int ConnectionsPerOrigin { get; init; } = 500;

    /// <summary>New accounts from one <see cref="Origin"/> in a day. Further ones are refused.</summary>
    public int AccountsPerOrigin { get; init; } = 300;
}
