namespace ZarnGame;

/// <summary>Reads every sheet under tables into the rows of the class that it is named after.</summary>
internal static class TableReader
{
    /// <summary>The tables by the name of their row class. One without a sheet is left out.</summary>
    public static Dictionary<string, ContentTable> Read(ContentFolder content, List<ContentFault> faults)
    {
        var rowTypes = GameExcelManagerLoader.RowTypes.ToDictionary(row => row.Name);
        var tables = new Dictionary<string, ContentTable>();
        foreach (string path in content.Files("tables", "*.csv"))
        {
            string name = Path.GetFileNameWithoutExtension(path);
            if (!rowTypes.TryGetValue(name, out var rowType))
                faults.Add(new ContentFault(content.Name(path), 0, "no table has this name"));
            else if (tables.ContainsKey(name))
                faults.Add(new ContentFault(content.Name(path), 0, "the table has another sheet already"));
            else if (Sheet.Read(content, path, faults) is { } sheet)
                tables[name] = ReadRows(sheet, rowType, faults);
        }
        return tables;
    }

    /// <summary>Every cell, column or ID that does not fit adds a fault.</summary>
    private static ContentTable ReadRows(Sheet sheet, Type rowType, List<ContentFault> faults)
    {
        var columns = new RowColumns(rowType);
        var known = sheet.Columns.Select(columns.Has).ToArray();
        for (int i = 0; i < known.Length; i++)
            if (!known[i]) faults.Add(new ContentFault(sheet.File, 1, $"{rowType.Name} has no member {sheet.Columns[i]}"));

        var rows = new List<object>(sheet.Rows.Count);
        var lineOfId = new Dictionary<object, int>();
        var id = rowType.GetProperty("ID")!;
        foreach (var (line, cells) in sheet.Rows)
        {
            object row = Activator.CreateInstance(rowType)!;
            for (int i = 0; i < cells.Length; i++)
            {
                if (!known[i]) continue;
                try
                {
                    columns.Set(row, sheet.Columns[i], cells[i]);
                }
                catch (FormatException fault)
                {
                    faults.Add(new ContentFault(sheet.File, line, $"{sheet.Columns[i]}: {fault.Message}"));
                }
            }
            rows.Add(row);
            if (!lineOfId.TryAdd(id.GetValue(row)!, line))
                faults.Add(new ContentFault(sheet.File, line, $"ID {id.GetValue(row)} stands in line {lineOfId[id.GetValue(row)!]} already"));
        }
        return new ContentTable(sheet.File, rowType, rows, [.. sheet.Rows.Select(row => row.Line)]);
    }
}
