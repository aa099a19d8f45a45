using System.Reflection;

namespace ZarnGame;

/// <summary>Reads a table's sheet into the rows of its class.</summary>
static class TableReader
{
    /// <summary>The rows of a sheet; every cell, column or ID that does not fit adds a fault.</summary>
    public static List<object> ReadRows(Sheet sheet, Type rowType, List<ContentFault> faults)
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
        return rows;
    }

    public static byte[] Write(List<object> rows, Type rowType)
    {
        var write = typeof(TableReader).GetMethod(nameof(WriteRows), BindingFlags.NonPublic | BindingFlags.Static)!;
        return (byte[])write.MakeGenericMethod(rowType).Invoke(null, BindingFlags.DoNotWrapExceptions, null, [rows], null)!;
    }

    static byte[] WriteRows<TRow>(List<object> rows)
    {
        using var bytes = new MemoryStream();
        TableFile.Write(bytes, rows.Cast<TRow>());
        return bytes.ToArray();
    }
}
