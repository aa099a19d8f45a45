namespace ZarnGame;

/// <summary>Makes the binary table of every row class from its sheet under tables; without a sheet the table is empty.</summary>
static class TableCompiler
{
    public static Dictionary<string, byte[]> Compile(ContentFolder content, List<ContentFault> faults)
    {
        var rowTypes = GameExcelManagerLoader.Managers.ToDictionary(manager => manager.RowType.Name, manager => manager.RowType);
        var tables = new SortedDictionary<string, byte[]>(StringComparer.Ordinal);
        foreach (string path in content.Files("tables", "*.csv"))
        {
            string name = Path.GetFileNameWithoutExtension(path);
            if (!rowTypes.TryGetValue(name, out var rowType))
                faults.Add(new ContentFault(content.Name(path), 0, "no table has this name"));
            else if (tables.ContainsKey(name))
                faults.Add(new ContentFault(content.Name(path), 0, "the table has another sheet already"));
            else if (Sheet.Read(content, path, faults) is { } sheet)
                tables[name] = TableReader.Write(TableReader.ReadRows(sheet, rowType, faults), rowType);
        }
        // TryAdd keeps what was compiled and gives the other row classes zero bytes, also where
        // Sheet.Read returned null.
        foreach (string name in rowTypes.Keys) tables.TryAdd(name, []);
        return new(tables);
    }
}
