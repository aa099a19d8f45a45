using System.Reflection;
using ProtoBuf;

namespace ZarnGame.Content;

/// <summary>Turns the text under the content folder into the binary forms that the game loads.</summary>
public static class ContentCompiler
{
    /// <exception cref="ContentException">The content has mistakes; all of them are named.</exception>
    public static CompiledContent Compile(ContentFolder content)
    {
        var faults = new List<ContentFault>();
        var source = ContentSource.Read(content, faults);
        return faults.Count == 0 ? Compile(source) : throw new ContentException(faults);
    }

    public static CompiledContent Compile(ContentSource source)
    {
        IslandPlaces.Fill(source);
        return Write(source);
    }

    private static CompiledContent Write(ContentSource source) => new()
    {
        // A table that nobody has filled yet is an empty file: the game counts its tables.
        Tables = GameExcelManagerLoader.RowTypes
            .Select(row => row.Name)
            .ToDictionary(name => name, name => source.Tables.TryGetValue(name, out var table) ? Write(table) : []),
        Languages = source.Languages.ToDictionary(language => language.Key, language => Write(language.Value)),
        Maps = source.Maps.ToDictionary(map => map.Key, map => Write(map.Value)),
        TutorialData = Write(source.Tutorial),
    };

    private static byte[] Write(ContentTable table)
    {
        var write = typeof(ContentCompiler).GetMethod(nameof(WriteRows), BindingFlags.NonPublic | BindingFlags.Static)!;
        return (byte[])write.MakeGenericMethod(table.RowType).Invoke(null, BindingFlags.DoNotWrapExceptions, null, [table.Rows], null)!;
    }

    private static byte[] WriteRows<TRow>(IReadOnlyList<object> rows)
    {
        using var bytes = new MemoryStream();
        TableFile.Write(bytes, rows.Cast<TRow>());
        return bytes.ToArray();
    }

    private static byte[] Write<T>(T record)
    {
        using var bytes = new MemoryStream();
        Serializer.Serialize(bytes, record);
        return bytes.ToArray();
    }
}
