namespace ZarnGame.Server;

/// <summary>Clients choose the names and values of their flags, so the server bounds what it stores for them.</summary>
internal static class FlagLimits
{
    public const int MaxPerPlayer = 2000;

    private const int MaxLength = 100;

    public static bool Allow(string? name, string? value) => name is { Length: > 0 and <= MaxLength } && value is not { Length: > MaxLength };
}
