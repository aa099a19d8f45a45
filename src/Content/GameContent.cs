namespace ZarnGame.Content;

/// <summary>Gives the rules the content of this program's own folder, for everything that needs no download.</summary>
public static class GameContent
{
    private static readonly Lazy<CompiledContent> OwnFiles = new(static () => ContentCache.Load(ContentFolder.Find(), CacheFolder.Of("content")));
    private static readonly Lazy<APKVersion> OwnVersion = new(static () =>
        new APKVersion(File.ReadAllText(Path.Combine(ContentFolder.Find().Root, StorageWriter.PackagedFolder, Config.PackagedVersionFile))));
    private static readonly Lazy<TableSet> OwnTables = new(static () => Compiled.ToTableSet());

    /// <summary>The binary files of the shipped content, read once.</summary>
    public static CompiledContent Compiled => OwnFiles.Value;

    /// <summary>The shipped tables, texts and maps: one set for all clients and servers of the process.</summary>
    public static TableSet Tables => OwnTables.Value;

    /// <summary>The version that clients of this content have.</summary>
    public static APKVersion Version => OwnVersion.Value;

    /// <summary>Gives the current context the shipped content. Nothing is parsed yet.</summary>
    public static CompiledContent Install()
    {
        GameContext.Current.Tables = Tables;
        return Compiled;
    }

    /// <summary>Loads all tables and the texts of a language, for tools and tests that have nothing else to do meanwhile.</summary>
    public static void Load(string language = "en")
    {
        Install();
        GameExcelManagerLoader.initialExcelManagers();
        GameExcelManagerLoader.initialLocalization(language);
    }
}
