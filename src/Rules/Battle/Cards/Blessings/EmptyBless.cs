namespace ZarnGame;

/// <summary>No blessing at all.</summary>
public class EmptyBless : BlessBase;
