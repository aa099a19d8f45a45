namespace ZarnGame;

/// <summary>The tables lack something that a chest needs. The player's records are unchanged.</summary>
public sealed class ChestRollException(string message) : Exception(message);
