using System.Collections.Concurrent;
using Morvia.Game.Entity;

namespace ZarnGame;

using LanguageTexts = IReadOnlyDictionary<string, OrderedDictionary<string, string>>;

/// <summary>
/// One version of the static data: tables, settings, texts and maps. Each table and language is parsed once, on first
/// use, and never changes afterwards, so any number of clients, servers and threads can share a set.
/// </summary>
public sealed record TableSet
{
    private static int slotsTaken;

    private readonly Lock gate = new();
    private readonly ConcurrentDictionary<Type, Lazy<ITableManager>> managers = new();
    private readonly ConcurrentDictionary<string, Lazy<LanguageTexts?>> languages = new();
    private readonly Lazy<GameDefinitions> definitions;

    /// <summary>The managers again, by <see cref="Slot{TManager}"/>: battles look them up millions of times a second.</summary>
    private ITableManager?[] bySlot = [];

    public TableSet() => definitions = new(LoadDefinitions);

    /// <summary>A copy made by <c>with</c> has the same sources and nothing loaded.</summary>
    private TableSet(TableSet original)
    {
        TableBytes = original.TableBytes;
        LanguageBytes = original.LanguageBytes;
        MapBytes = original.MapBytes;
        TutorialData = original.TutorialData;
        gate = new();
        managers = new();
        languages = new();
        bySlot = [];
        definitions = new(LoadDefinitions);
    }

    /// <summary>A table's bytes by the name of its row class; <c>null</c> leaves the table empty.</summary>
    public Func<string, byte[]?> TableBytes { get; init; } = static _ => null;

    /// <summary>The bytes of a language's texts by its code, or <c>null</c>.</summary>
    public Func<string, byte[]?> LanguageBytes { get; init; } = static _ => null;

    /// <summary>The bytes of a map by its name, or <c>null</c>.</summary>
    public Func<string, byte[]?> MapBytes { get; init; } = static _ => null;

    /// <summary>The tutorial's tree. It names templates, so it ships with the program and is never downloaded.</summary>
    public Lazy<TutorialDataContainer> TutorialData { get; init; } = new(static () => new());

    internal GameDefinitions Definitions => definitions.Value;

    /// <summary>This set with other rows in one table.</summary>
    public TableSet With<TRow>(params IEnumerable<TRow> rows)
    {
        using var bytes = new MemoryStream();
        TableFile.Write(bytes, rows);
        var (table, others) = (bytes.ToArray(), TableBytes);
        return this with { TableBytes = name => name == typeof(TRow).Name ? table : others(name) };
    }

    /// <summary>This set with other values for some settings.</summary>
    public TableSet WithSettings(params IEnumerable<(string Name, string Value)> settings) =>
        With(Get<ParamExcelManager>().GetList().Concat(settings.Select(static setting => new ParamExcelEntity { id = setting.Name, value = setting.Value })));

    internal TManager Get<TManager>() where TManager : class, ITableManager
    {
        var known = bySlot;
        var slot = Slot<TManager>.Index;
        return (TManager)((slot < known.Length ? known[slot] : null) ?? Remember(slot, Get(typeof(TManager))));
    }

    internal ITableManager Get(Type managerType) => managers.GetOrAdd(managerType, type => new(() => Load(type))).Value;

    internal LanguageTexts? GetLanguage(string language) => languages.GetOrAdd(language, code => new(() => LoadLanguage(code))).Value;

    private ITableManager Remember(int slot, ITableManager manager)
    {
        lock (gate)
        {
            var grown = bySlot;
            if (slot >= grown.Length) Array.Resize(ref grown, slot * 2 + 1);
            grown[slot] = manager;
            bySlot = grown;
        }
        return manager;
    }

    private ITableManager Load(Type managerType)
    {
        var manager = (ITableManager)Activator.CreateInstance(managerType)!;
        if (TableBytes(manager.RowType.Name) is { } bytes)
        {
            manager.DataStream = new MemoryStream(bytes, writable: false);
            manager.Initialize(forceInit: true);
        }
        manager.Freeze();
        return manager;
    }

    private GameDefinitions LoadDefinitions()
    {
        var settings = new GameDefinitions();
        settings.ApplyParameters(Get<ParamExcelManager>().GetList());
        return settings;
    }

    private LanguageTexts? LoadLanguage(string language) =>
        LanguageBytes(language) is { } bytes ? LocalizationConverter.Merge(null, language, new MemoryStream(bytes, writable: false)) : null;

    private static class Slot<TManager>
    {
        public static readonly int Index = Interlocked.Increment(ref slotsTaken);
    }
}
