namespace Engine;

/// <summary>
/// Compares names of members so that a property and the field behind it count as one: Words, words and _words.
/// </summary>
internal sealed class FilledName : IEqualityComparer<string>
{
    public static FilledName Comparer { get; } = new();

    public bool Equals(string? a, string? b) => Plain(a).Equals(Plain(b), StringComparison.OrdinalIgnoreCase);

    public int GetHashCode(string name) => string.GetHashCode(Plain(name), StringComparison.OrdinalIgnoreCase);

    private static ReadOnlySpan<char> Plain(string? name) => name.AsSpan().TrimStart('_');
}
