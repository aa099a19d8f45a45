namespace ZarnGame.Server;

/// <summary>
/// What clients may do with flags. Most flags are a client's own notes, such as a hint that it has shown. Those on which the server relies stay out of
/// its reach: whoever adds one adds it to <see cref="IsServers"/>.
/// </summary>
internal static class ClientFlags
{
    public const int MaxPerPlayer = 2000;

    private const int MaxLength = 100;

    public static bool Allow(string? name, string? value) =>
        name is { Length: > 0 and <= MaxLength } && value is not { Length: > MaxLength } && !IsServers(name);

    /// <summary>The flag of a tutorial step says that its reward has been paid.</summary>
    private static bool IsServers(string name) => TutorialCheatGOPBase.Create(name, addSkipFlag: true) != null;
}
