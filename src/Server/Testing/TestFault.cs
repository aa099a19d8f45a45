namespace ZarnGame.Server;

/// <summary>The server or a client did something that no test may let pass.</summary>
public sealed class TestFault(string message) : Exception(message);
