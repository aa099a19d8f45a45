namespace Engine;

/// <summary>Something that the machine lacks and that the program cannot do without. The message is for the player.</summary>
public sealed class PlatformException(string message) : Exception(message);
