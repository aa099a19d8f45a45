namespace Engine;

/// <summary>
/// Reads and writes one value of every target of a class. Numbers travel as a Vector4 of which the first few
/// count; sprites, texts and the like as objects.
/// </summary>
/// <param name="Width">How many numbers count.</param>
/// <param name="Scales">A relative curve multiplies the value instead of adding to it.</param>
public sealed record ValueAccess<T>(Func<object, T> Read, Action<object, T> Write, int Width = 1, bool Scales = false);
