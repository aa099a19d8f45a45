/*
 * Turns the Protocol Buffers bytes of one row into an object, using delegates that reflection
 * prepares once per row class. Read creates the row and asks WireReader for one field number after
 * another; the delegate held under that number takes the value and sets the property or adds to
 * its list. Times, ranges and string lists are nested messages, cut out by ReadBytes and decoded
 * by WireTime or the serialiser. The reader's position is shared by all of them, so a value must
 * be consumed or skipped before the next NextField.
 */
using System.Reflection;
using Morvia.Core.Data;
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>
/// Reads rows of one class. The serialiser would first build and compile a model of every row class, which takes most
/// of a second for all tables; this needs a few milliseconds and reads the same bytes.
/// </summary>
internal static class RowReader<TRow> where TRow : class
{
    /// <summary>
    /// The reader goes by reference because it is a struct: a copy would advance alone, and Read
    /// would then take the value's bytes for the next field's tag.
    /// </summary>
    private delegate void ReadMember(TRow row, ref WireReader wire);

    /// <summary>
    /// GetProperties also returns inherited public properties, so their columns are read too. Two
    /// properties with one field number, or a property of an unsupported type, make this
    /// initialiser throw at the first use of the row class.
    /// </summary>
    private static readonly Dictionary<int, ReadMember> Members = typeof(TRow).GetProperties()
        .Select(member => (Member: member, Field: member.GetCustomAttribute<ProtoMemberAttribute>()?.Tag ?? 0))
        .Where(stored => stored.Field > 0)
        .ToDictionary(stored => stored.Field, stored => ReaderOf(stored.Member));

    /// <summary>Unknown fields are skipped, since a newer table may have more columns. A row without any known field belongs to another table.</summary>
    public static TRow Read(ReadOnlySpan<byte> bytes)
    {
        var row = Activator.CreateInstance<TRow>();
        var wire = new WireReader(bytes);
        // A row whose values are all defaults may be stored as no bytes at all, so an empty one is
        // accepted as it is.
        var isKnown = bytes.IsEmpty;
        while (wire.NextField() is > 0 and int field)
        {
            if (Members.TryGetValue(field, out var read)) read(row, ref wire);
            else wire.Skip();
            // A failed look-up leaves read null, so one known field is enough to accept the row.
            isKnown |= read != null;
        }
        return isKnown ? row : throw new InvalidDataException("its rows belong to another table");
    }

    private static ReadMember ReaderOf(PropertyInfo member)
    {
        var type = member.PropertyType;
        if (type == typeof(int) || type.IsEnum)
        {
            // The runtime lets an enumeration's setter take its number.
            var set = Setter<int>(member);
            return (TRow row, ref WireReader wire) => set(row, wire.ReadInt());
        }
        if (type == typeof(string))
        {
            var set = Setter<string>(member);
            return (TRow row, ref WireReader wire) => set(row, wire.ReadString());
        }
        if (type == typeof(float))
        {
            var set = Setter<float>(member);
            return (TRow row, ref WireReader wire) => set(row, wire.ReadFloat());
        }
        if (type == typeof(bool))
        {
            var set = Setter<bool>(member);
            return (TRow row, ref WireReader wire) => set(row, wire.ReadLong() != 0);
        }
        if (type == typeof(long))
        {
            var set = Setter<long>(member);
            return (TRow row, ref WireReader wire) => set(row, wire.ReadLong());
        }
        if (type == typeof(DateTime))
        {
            var set = Setter<DateTime>(member);
            return (TRow row, ref WireReader wire) => set(row, WireTime.ReadDateTime(wire.ReadBytes()));
        }
        if (type == typeof(TimeSpan))
        {
            var set = Setter<TimeSpan>(member);
            return (TRow row, ref WireReader wire) => set(row, WireTime.ReadTimeSpan(wire.ReadBytes()));
        }
        if (type == typeof(IntRange))
        {
            var set = Setter<IntRange>(member);
            // The message's bytes are cut out first, so the serialiser can't run on into the row's
            // next field.
            return (TRow row, ref WireReader wire) => set(row, Serializer.Deserialize<IntRange>(wire.ReadBytes()));
        }
        return ListReaderOf(member);
    }

    /// <summary>Lists are there from the start, so their entries are added one by one.</summary>
    private static ReadMember ListReaderOf(PropertyInfo member)
    {
        if (member.PropertyType == typeof(List<string>))
        {
            var get = Getter<List<string>>(member);
            // A repeated field comes once per entry, and each occurrence appends to the list the
            // row already holds.
            return (TRow row, ref WireReader wire) => get(row).Add(wire.ReadString());
        }
        if (member.PropertyType == typeof(List<StringList>))
        {
            var get = Getter<List<StringList>>(member);
            return (TRow row, ref WireReader wire) => get(row).Add(Serializer.Deserialize<StringList>(wire.ReadBytes()));
        }
        if (member.PropertyType == typeof(List<int>))
        {
            var get = Getter<List<int>>(member);
            return (TRow row, ref WireReader wire) =>
            {
                // Packed numbers share one length and have no tags of their own: 3 and 300 arrive
                // as the block 03 AC 02. OfBlock sets the wire type beforehand, so ReadInt accepts
                // each of them.
                if (!wire.IsPacked) get(row).Add(wire.ReadInt());
                else for (var block = WireReader.OfBlock(wire.ReadBytes(), isFloat: false); !block.IsAtEnd;) get(row).Add(block.ReadInt());
            };
        }
        if (member.PropertyType == typeof(List<float>))
        {
            var get = Getter<List<float>>(member);
            return (TRow row, ref WireReader wire) =>
            {
                // A packed block holds four bytes per number; a remainder of one to three bytes
                // throws as ending too early.
                if (!wire.IsPacked) get(row).Add(wire.ReadFloat());
                else for (var block = WireReader.OfBlock(wire.ReadBytes(), isFloat: true); !block.IsAtEnd;) get(row).Add(block.ReadFloat());
            };
        }
        throw new NotSupportedException($"Tables cannot hold {typeof(TRow).Name}.{member.Name}, a {member.PropertyType}");
    }

    /// <summary>
    /// The delegate is bound to the accessor once and takes the row as its first argument, which
    /// spares a reflective call per value. The property needs a setter, while lists only need a
    /// getter.
    /// </summary>
    private static Action<TRow, T> Setter<T>(PropertyInfo member) => member.SetMethod!.CreateDelegate<Action<TRow, T>>();

    private static Func<TRow, T> Getter<T>(PropertyInfo member) => member.GetMethod!.CreateDelegate<Func<TRow, T>>();
}
