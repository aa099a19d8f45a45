/*
 * Converts between a table's rows and its binary form, in which every row is a length-prefixed
 * message under field 1. Read copies the stream into memory, walks the outer fields with
 * WireReader and hands each row's bytes to RowReader. Write goes through the serialiser, with a
 * model from ModelFor that includes inherited columns, as RowReader reads those too.
 */
using System.Reflection;
using ProtoBuf;
using ProtoBuf.Meta;

namespace Morvia.Game.Entity;

/// <summary>The binary form of a table: a Protocol Buffers list of its rows.</summary>
public static class TableFile
{
    private const int RowField = 1;

    public static List<TRow> Read<TRow>(Stream stream) where TRow : class
    {
        try
        {
            using var bytes = new MemoryStream();
            stream.CopyTo(bytes);
            var rows = new List<TRow>();
            // GetBuffer returns the whole capacity, so it is cut to the written length; unused
            // zero bytes would otherwise be read as a tag without a field number.
            var wire = new WireReader(bytes.GetBuffer().AsSpan(0, (int)bytes.Length));
            while (wire.NextField() is > 0 and int field)
                rows.Add(field == RowField ? RowReader<TRow>.Read(wire.ReadBytes()) : throw new InvalidDataException("it holds no rows"));
            return rows;
        }
        catch (Exception fault) when (fault is InvalidDataException or IOException or ProtoException or ArgumentException)
        {
            // Faults from the rows and their nested values end here too, so the message can name
            // the table.
            throw new InvalidDataException($"Table {typeof(TRow).Name}.bytes cannot be read: {fault.Message}", fault);
        }
    }

    public static void Write<TRow>(Stream stream, IEnumerable<TRow> rows) => ModelFor(typeof(TRow)).Serialize(stream, rows.ToList());

    /// <summary>The serialiser skips columns that a row inherits unless it is told about them.</summary>
    private static RuntimeTypeModel ModelFor(Type rowType)
    {
        var inherited = rowType.GetProperties().Where(column => column.DeclaringType != rowType && column.IsDefined(typeof(ProtoMemberAttribute))).ToList();
        if (inherited.Count == 0) return RuntimeTypeModel.Default;
        var model = RuntimeTypeModel.Create();
        var row = model.Add(rowType);
        // Inherited columns keep the field number of their attribute, the one by which RowReader
        // finds them.
        foreach (var column in inherited) row.Add(column.GetCustomAttribute<ProtoMemberAttribute>()!.Tag, column.Name);
        return model;
    }
}
