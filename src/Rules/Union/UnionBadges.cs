namespace ZarnGame;

/// <summary>The badges that a union can wear. A badge's name comes from other players, so it is looked up here before it names a sprite.</summary>
public static class UnionBadges
{
    private const int Count = 24;

    public static IReadOnlyList<string> Names { get; } = [.. Enumerable.Range(1, Count).Select(static number => $"Badge{number:00}")];

    public static string KnownOrDefault(string? name) => Names.FirstOrDefault(known => known == name) ?? Names[0];
}
