namespace ZarnGame.Content;

/// <summary>What the short codes on the plans of maps stand for: maps/legend.csv, a code and a slot effect's class.</summary>
internal sealed class MapLegend
{
    private static readonly string[] Columns = ["code", "effect"];

    private readonly Dictionary<string, Type> effects = [];

    public static MapLegend Read(ContentFolder content, List<ContentFault> faults)
    {
        var legend = new MapLegend();
        var path = Path.Combine(content.Root, "maps", "legend.csv");
        if (!File.Exists(path) || Sheet.Read(content, path, faults) is not { } sheet) return legend;
        if (!sheet.Columns.SequenceEqual(Columns))
        {
            faults.Add(new ContentFault(sheet.File, 1, "the legend has the columns code and effect"));
            return legend;
        }
        foreach (var (line, cells) in sheet.Rows)
        {
            var type = typeof(MapSlotEffectBase).Assembly.GetType($"{nameof(ZarnGame)}.{cells[1]}");
            if (type is not { IsAbstract: false } || !type.IsSubclassOf(typeof(MapSlotEffectBase)))
                faults.Add(new ContentFault(sheet.File, line, $"{cells[1]} is no slot effect"));
            else if (!legend.effects.TryAdd(cells[0], type)) faults.Add(new ContentFault(sheet.File, line, $"code {cells[0]} has a meaning already"));
        }
        return legend;
    }

    /// <summary><c>null</c> for an effect without a code.</summary>
    public string? CodeOf(MapSlotEffectBase effect) => effects.FirstOrDefault(entry => entry.Value == effect.GetType()).Key;

    /// <summary>Creates the effect, or returns <c>null</c> for an unknown code.</summary>
    public MapSlotEffectBase? Create(string code) =>
        effects.TryGetValue(code, out var type) ? (MapSlotEffectBase)Activator.CreateInstance(type)! : null;
}
