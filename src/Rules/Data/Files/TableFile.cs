using ProtoBuf;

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
            var wire = new WireReader(bytes.GetBuffer().AsSpan(0, (int)bytes.Length));
            while (wire.NextField() is > 0 and int field)
                rows.Add(field == RowField ? RowReader<TRow>.Read(wire.ReadBytes()) : throw new InvalidDataException("it holds no rows"));
            return rows;
        }
        catch (Exception fault) when (fault is InvalidDataException or IOException or ProtoException or ArgumentException)
        {
            throw new InvalidDataException($"Table {typeof(TRow).Name}.bytes cannot be read: {fault.Message}", fault);
        }
    }

    public static void Write<TRow>(Stream stream, IEnumerable<TRow> rows) => Serializer.Serialize(stream, rows.ToList());
}
