namespace ZarnGame.Game;

/// <summary>What happens to the packets of a poor UDP connection, in each direction.</summary>
/// <param name="ShareLost">From 0 to 1.</param>
public sealed record LinkFaults(double ShareLost, TimeSpan Delay);
