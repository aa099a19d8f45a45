namespace ZarnGame;

/// <summary>Gives the rules the content of this program's own folder, for everything that needs no download.</summary>
public static class GameContent
{
    /// <summary>Points the loaders at the content. Nothing is loaded yet.</summary>
    public static CompiledContent Install(ContentFolder? content = null, string? cacheFolder = null)
    {
        var compiled = ContentCache.Load(content ?? ContentFolder.Find(), cacheFolder ?? ContentCache.DefaultFolder);
        GameExcelManagerLoader.TableBytes = name => compiled.Tables.GetValueOrDefault(name);
        GameExcelManagerLoader.LanguageBytes = language => compiled.Languages.GetValueOrDefault(language);
        MapLoader.Instance.ReadFile = name => compiled.Maps.GetValueOrDefault(name);
        return compiled;
    }

    /// <summary>Loads all tables and the texts of a language, for tools and tests that have nothing else to do meanwhile.</summary>
    public static void Load(string language = "en")
    {
        Install();
        GameExcelManagerLoader.initialExcelManagers();
        GameExcelManagerLoader.initialLocalization(language);
    }

    /// <summary>Loads all tables and the texts of a language.</summary>
    public static async Task LoadAsync(string language = "en")
    {
        Install();
        await GameExcelManagerLoader.InitialExcelManagersAsync();
        await GameExcelManagerLoader.InitialLocalizationAsync(language);
    }
}
