namespace ZarnGame;

/// <summary>Thrown when an undo finds the simulated model inconsistent; the AI catches it.</summary>
public class AISimulateException(string message) : Exception(message);
