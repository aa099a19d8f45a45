namespace ZarnGame;

/// <summary>
/// Loads the current context's <see cref="TableSet"/> ahead of its first use, so that a broken table shows at the start
/// and no screen has to wait for one. What is loaded already isn't read again.
/// </summary>
public static class GameExcelManagerLoader
{
    private const string StatisticsPrefix = "SO_";

    /// <summary>The manager class of each table by its row class, the statistics of the training simulator included.</summary>
    internal static IReadOnlyDictionary<Type, Type> ManagerTypes { get; } = typeof(ITableManager).Assembly.GetTypes()
        .Where(static type => !type.IsAbstract && type.IsAssignableTo(typeof(ITableManager)))
        .ToDictionary(static type => ((ITableManager)Activator.CreateInstance(type)!).RowType);

    /// <summary>The row classes of all tables that the game ships.</summary>
    public static IReadOnlyList<Type> RowTypes { get; } =
    [
        .. ManagerTypes.Keys.Where(static row => !row.Name.StartsWith(StatisticsPrefix, StringComparison.Ordinal))
            .OrderBy(static row => row.Name, StringComparer.Ordinal),
    ];

    /// <summary>Loads every table. The first broken one faults the task.</summary>
    public static async Task InitialExcelManagersAsync(string path = "", bool forceDLL = false)
    {
        await Task.Run(static () => GameDefinitions.Instance);
        await Task.WhenAll(RowTypes.Select(static row => Task.Run(() => Load(row))));
    }

    public static void initialExcelManagers(string path = "", bool forceDLL = false)
    {
        _ = GameDefinitions.Instance;
        foreach (var row in RowTypes) Load(row);
    }

    public static Task InitialLocalizationAsync(string language) => Task.Run(() => initialLocalization(language));

    public static void initialLocalization(string language)
    {
        GameContext.Current.Language = language;
        Localizer.Initialize();
    }

    internal static void Load(Type rowType) => GameContext.Current.Tables.Get(ManagerTypes[rowType]);
}
