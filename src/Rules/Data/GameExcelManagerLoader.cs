namespace ZarnGame;

/// <summary>Loads all static tables and the texts of a language. Start-up says where their bytes come from.</summary>
public static partial class GameExcelManagerLoader
{
    /// <summary>A table's bytes by the name of its row class, or none; a table without bytes stays empty.</summary>
    public static Func<string, byte[]?> TableBytes { get; set; } = static _ => null;

    /// <summary>The bytes of a language's texts by its code, or none.</summary>
    public static Func<string, byte[]?> LanguageBytes { get; set; } = static _ => null;

    /// <summary>Loads every table. The first broken one faults the task; its rows stay as they were.</summary>
    public static async Task InitialExcelManagersAsync(string path = "", bool forceDLL = false)
    {
        LoadParameters();
        await Task.WhenAll(Managers.Select(manager => Task.Run(() => Load(manager))));
    }

    public static void initialExcelManagers(string path = "", bool forceDLL = false)
    {
        LoadParameters();
        foreach (var manager in Managers) Load(manager);
    }

    public static Task InitialLocalizationAsync(string language) => Task.Run(() => initialLocalization(language));

    public static void initialLocalization(string language)
    {
        if (LanguageBytes(language) is { } bytes)
            LocalizationConverter.abosrbOneLang(language, new MemoryStream(bytes, writable: false));
        Localizer.LanguageName = language;
        Localizer.Clear();
        Localizer.Initialize();
    }

    /// <summary>Settings come first: other tables read them as they load.</summary>
    private static void LoadParameters()
    {
        Load(ParamExcelManager.Instance);
        GameDefinitions.Instance.ApplyParameters(ParamExcelManager.Instance.GetList());
    }

    internal static void Load(ITableManager manager)
    {
        if (TableBytes(manager.RowType.Name) is not { } bytes) return;
        manager.DataStream = new MemoryStream(bytes, writable: false);
        manager.Initialize(forceInit: true);
    }
}
