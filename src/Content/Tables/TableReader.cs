namespace ZarnGame.Content;

/// <summary>Reads every sheet under tables into the rows of the class that it is named after.</summary>
internal static class TableReader
{
    /// <summary>The tables by the name of their row class. One without a sheet is left out; the sheets of several features are joined.</summary>
    public static Dictionary<string, ContentTable> Read(ContentFolder content, List<ContentFault> faults)
    {
        var rowTypes = GameExcelManagerLoader.RowTypes.ToDictionary(row => row.Name);
        var tables = new Dictionary<string, ContentTable>();
        foreach (var path in content.Files("tables", "*.csv"))
        {
            var name = Path.GetFileNameWithoutExtension(path);
            if (!rowTypes.TryGetValue(name, out var rowType)) faults.Add(new ContentFault(content.Name(path), 0, "no table has this name"));
            else if (Sheet.Read(content, path, faults) is { } sheet)
                tables[name] = ReadRows(sheet, tables.GetValueOrDefault(name) ?? new(rowType, [], []), faults);
        }
        return tables;
    }

    /// <summary>Appends the sheet's rows to the earlier ones. Every cell, column or ID that does not fit adds a fault.</summary>
    private static ContentTable ReadRows(Sheet sheet, ContentTable earlier, List<ContentFault> faults)
    {
        var rowType = earlier.RowType;
        var columns = new RowColumns(rowType);
        var known = sheet.Columns.Select(columns.Has).ToArray();
        for (var i = 0; i < known.Length; i++)
            if (!known[i]) faults.Add(new ContentFault(sheet.File, 1, $"{rowType.Name} has no member {sheet.Columns[i]}"));

        var (rows, places) = (earlier.Rows.ToList(), earlier.Places.ToList());
        var id = rowType.GetProperty("ID")!;
        var placeOfId = new Dictionary<object, (string File, int Line)>();
        foreach (var (row, place) in rows.Zip(places)) placeOfId.TryAdd(id.GetValue(row)!, place);
        foreach (var (line, cells) in sheet.Rows)
        {
            var row = Activator.CreateInstance(rowType)!;
            for (var i = 0; i < cells.Length; i++)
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
            places.Add((sheet.File, line));
            if (placeOfId.TryAdd(id.GetValue(row)!, places[^1]) || rowType.IsDefined(typeof(RowsShareIdsAttribute), inherit: false)) continue;
            var first = placeOfId[id.GetValue(row)!];
            var otherFile = first.File == sheet.File ? "" : $" of {first.File}";
            faults.Add(new ContentFault(sheet.File, line, $"ID {id.GetValue(row)} stands in line {first.Line}{otherFile} already"));
        }
        return new ContentTable(rowType, rows, places);
    }
}
