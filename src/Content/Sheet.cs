using nietras.SeparatedValues;

namespace ZarnGame.Content;

/// <summary>A CSV file: its header and its rows with their lines.</summary>
public sealed record Sheet(string File, IReadOnlyList<string> Columns, IReadOnlyList<SheetRow> Rows)
{
    /// <summary>Reads the file. A malformed file adds a fault and returns <c>null</c>.</summary>
    public static Sheet? Read(ContentFolder content, string path, List<ContentFault> faults)
    {
        var name = content.Name(path);
        try
        {
            using var reader = Sep.New(',').Reader(options => options with { Unescape = true }).FromFile(path);
            var rows = new List<SheetRow>();
            var columns = reader.Header.ColNames.Count;
            if (columns == 0) throw new InvalidDataException("it is empty");
            foreach (var row in reader)
            {
                var cells = new string[columns];
                for (var i = 0; i < columns; i++) cells[i] = row[i].ToString();
                rows.Add(new SheetRow(row.LineNumberFrom, cells));
            }
            return new Sheet(name, reader.Header.ColNames, rows);
        }
        catch (Exception fault) when (fault is InvalidDataException or ArgumentException or FormatException)
        {
            faults.Add(new ContentFault(name, 0, $"is no table: {fault.Message.ReplaceLineEndings(" ")}"));
            return null;
        }
    }
}

public sealed record SheetRow(int Line, string[] Cells);
