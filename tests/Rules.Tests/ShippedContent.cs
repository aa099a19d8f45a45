/// <summary>The tables, texts and maps that the game ships, for tests that play by them.</summary>
static class ShippedContent
{
    static readonly Lazy<bool> s_loaded = new(() =>
    {
        GameContent.Load();
        return true;
    });

    /// <summary>Loads them once for the whole test run.</summary>
    public static void Load() => _ = s_loaded.Value;
}
