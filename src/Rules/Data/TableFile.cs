/*
 * Reads and writes a table's rows through the serialiser's default model, and reports unreadable
 * bytes as an InvalidDataException that names the row class.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The binary form of a table: a Protocol Buffers list of its rows.</summary>
public static class TableFile
{
    public static List<TRow> Read<TRow>(Stream stream)
    {
        try
        {
            // A null result becomes an empty list, so callers can enumerate it without a check.
            return Serializer.Deserialize<List<TRow>>(stream) ?? [];
        }
        catch (Exception fault) when (fault is ProtoException or IOException or OverflowException or InvalidOperationException)
        {
            throw new InvalidDataException($"Table {typeof(TRow).Name}.bytes cannot be read: {fault.Message}", fault);
        }
    }

    public static void Write<TRow>(Stream stream, IEnumerable<TRow> rows) => Serializer.Serialize(stream, rows.ToList());
}
