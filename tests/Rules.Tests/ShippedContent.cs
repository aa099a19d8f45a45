/// <summary>The tables, texts and maps that the game ships, for tests that play by them.</summary>
internal static class ShippedContent
{
    private static readonly Lazy<bool> Loaded = new(() =>
    {
        GameContent.Load();
        return true;
    });

    /// <summary>Loads them once for the whole test run.</summary>
    public static void Load() => _ = Loaded.Value;
}
