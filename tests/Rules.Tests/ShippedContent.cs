using System.Runtime.CompilerServices;

/// <summary>The tables, texts and maps that the game ships, for tests that play by them.</summary>
internal static class ShippedContent
{
    private static readonly Lazy<bool> Loaded = new(() =>
    {
        GameContent.Load();
        return true;
    });

    /// <summary>Loads them once for the whole test run, before any test enters a context of its own.</summary>
    [ModuleInitializer]
    public static void Load() => _ = Loaded.Value;
}
