namespace Engine;

/// <summary>
/// Reads and writes one value of every target of a class. Numbers travel as a Vector4 of which the first few
/// count; sprites, texts and the like as objects.
/// </summary>
/// <param name="Width">How many numbers count.</param>
/// <param name="Scales">A relative curve multiplies the value instead of adding to it.</param>
/// <param name="InSteps">Clips set it for whole 60ths of a second, so that a loop comes back to the very same values.</param>
public sealed record ValueAccess<T>(Func<object, T> Read, Action<object, T> Write, int Width = 1, bool Scales = false, bool InSteps = false);
