namespace ZarnGame.Content;

/// <summary>Checks, row by row, that everything a row refers to exists.</summary>
internal sealed class ReferenceChecker(ContentSource source, SpriteNames sprites, List<ContentFault> faults)
{
    private readonly Dictionary<Type, HashSet<string>> idsOfTables = [];

    private string file = "";
    private int line;

    /// <summary>Checks every row of a table. A cell that the check can't read is a fault of its line.</summary>
    public void Each<TRow>(Action<TRow> check)
    {
        if (!source.Tables.TryGetValue(typeof(TRow).Name, out var table)) return;
        for (var i = 0; i < table.Rows.Count; i++)
        {
            (file, line) = table.Places[i];
            try
            {
                check((TRow)table.Rows[i]);
            }
            catch (Exception fault)
            {
                Fault(fault.Message);
            }
        }
    }

    /// <summary>Checks a reference to a row of another table. An empty ID refers to nothing and passes.</summary>
    public void Row<TRow>(object id)
    {
        var text = $"{id}";
        if (text.Length > 0 && !IdsOf(typeof(TRow)).Contains(text)) Fault($"{typeof(TRow).Name} has no row {(text == "0" ? "for 0 or an empty cell" : text)}");
    }

    public void Rows<TRow>(IEnumerable<string> ids)
    {
        foreach (var id in ids) Row<TRow>(id);
    }

    public void Rows<TRow>(IEnumerable<int> ids) => Rows<TRow>(ids.Select(id => id.ToString()));

    /// <summary>A value that several rows of another table share.</summary>
    public void Value<TRow>(Func<TRow, string> member, string value)
    {
        var rows = source.Tables.TryGetValue(typeof(TRow).Name, out var table) ? table.Rows : [];
        if (value.Length > 0 && !rows.Any(row => member((TRow)row) == value)) Fault($"{typeof(TRow).Name} has no rows of {value}");
    }

    /// <summary>A class of the rules that can be made and derives from the given one.</summary>
    public void Class<TBase>(string name) => Class(name, typeof(TBase));

    /// <summary>A class that derives from one of the bases.</summary>
    public void Class(string name, params Type[] bases)
    {
        var type = bases[0].Assembly.GetType(name.Contains('.') ? name : $"{nameof(ZarnGame)}.{name}");
        var wanted = string.Join(" or ", bases.Select(static known => known.Name));
        if (type == null) Fault($"there is no class {name}; it would derive from {wanted}");
        else if (type.IsAbstract || !bases.Any(type.IsAssignableTo)) Fault($"{name} is no {wanted}");
    }

    /// <summary>The name of an enumeration's member. Any other is a <see cref="FormatException"/>, which <see cref="Each"/> reports.</summary>
    public void Member<TEnum>(string name) where TEnum : struct, Enum => CellConverter.StringToEnumObject(name, typeof(TEnum));

    /// <summary>A whole number. Any other text is a <see cref="FormatException"/>, which <see cref="Each"/> reports.</summary>
    public void Number(string text) => CellConverter.StringToInt(text);

    /// <summary>Texts that rows name by their ids. One language suffices, as all have the same texts. An empty id names nothing and passes.</summary>
    public void Text(string category, params IEnumerable<string> ids)
    {
        var texts = source.Languages.Values.FirstOrDefault()?.categories.GetValueOrDefault(category)?.texts;
        foreach (var id in ids)
            if (id.Length > 0 && texts?.ContainsKey(id) != true) Fault($"there is no text {category}/{id}");
    }

    /// <summary>Sprites of a folder. An empty name passes.</summary>
    public void Sprite(string folder, params IEnumerable<string> names)
    {
        foreach (var name in names)
            if (name.Length > 0 && !sprites.Contains(folder + name)) Fault($"there is no sprite {folder}{name}");
    }

    public void Map(string name)
    {
        if (!source.Maps.ContainsKey(name)) Fault($"there is no map {name}");
    }

    public void Require(bool holds, string rule)
    {
        if (!holds) Fault(rule);
    }

    private void Fault(string message) => faults.Add(new ContentFault(file, line, message));

    /// <summary>The rows that others may name. Card 0 is none of them: an empty cell reads as 0, so it would pass for a card.</summary>
    private HashSet<string> IdsOf(Type rowType)
    {
        if (idsOfTables.TryGetValue(rowType, out var ids)) return ids;
        var id = rowType.GetProperty("ID")!;
        return idsOfTables[rowType] = source.Tables.TryGetValue(rowType.Name, out var table)
            ? [.. table.Rows.Where(static row => row is not (BaseCardExcelEntity { id: 0 } or CardLevelExcelEntity { cardID: 0 }))
                .Select(row => $"{id.GetValue(row)}")]
            : [];
    }
}
