namespace ZarnGame;

/// <summary>Taking an action back found a simulation's model inconsistent; the AI catches it.</summary>
public class AISimulateException(string message) : Exception(message);
