namespace Engine;

/// <summary>A headless run went wrong: an error was logged, something was not found, or a wait had no end.</summary>
public sealed class HeadlessFault(string message) : Exception(message);
