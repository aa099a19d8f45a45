/*
 * Round-trips each concrete row class through a table file and compares the bytes before and
 * after. The class names come from reflection, so a new row class is covered without a change
 * here. For each class WriteAndRead fills the serialised members with values from Value, writes,
 * reads and writes again.
 */
using System.Collections;
using System.Reflection;
using ProtoBuf;

public class TableFileTests
{
    public static TheoryData<string> RowClasses =>
        [.. typeof(BaseCardExcelEntity).Assembly.GetTypes()
            .Where(type => type.Name.EndsWith("ExcelEntity") && !type.IsAbstract)
            .Select(type => type.FullName!)];

    /// <summary>The serialiser writes tables and our own reader reads them: both must agree on every kind of member.</summary>
    [Theory, MemberData(nameof(RowClasses))]
    public void RowsAreReadAsTheyWereWritten(string rowClass)
    {
        var type = typeof(BaseCardExcelEntity).Assembly.GetType(rowClass)!;
        // The row type is known only at run time, hence the generic call by reflection. Without
        // DoNotWrapExceptions a failed assertion would arrive inside a TargetInvocationException.
        typeof(TableFileTests).GetMethod(nameof(WriteAndRead), BindingFlags.NonPublic | BindingFlags.Static)!
            .MakeGenericMethod(type).Invoke(null, BindingFlags.DoNotWrapExceptions, null, null, null);
    }

    private static void WriteAndRead<TRow>() where TRow : class, new()
    {
        var filled = new TRow();
        // The counter is passed on by reference and grows with each value, so mixed-up members of
        // the same type show as different bytes.
        var number = 300;
        foreach (var member in typeof(TRow).GetProperties().Where(member => member.IsDefined(typeof(ProtoMemberAttribute))))
            member.SetValue(filled, Value(member.PropertyType, ref number));
        // The untouched row covers members left at their defaults, next to one with values in all
        // of them.
        var written = Write([new TRow(), filled]);

        var read = TableFile.Read<TRow>(new MemoryStream(written));

        Assert.Equal(2, read.Count);
        // Comparing bytes spares the row classes an equality of their own.
        Assert.Equal(written, Write(read));
    }

    private static object Value(Type type, ref int number)
    {
        number += 17;
        // The umlaut takes two bytes in UTF-8, so a length counted in characters would fail.
        if (type == typeof(string)) return $"Käse {number}";
        if (type == typeof(int)) return -number;
        // The shift pushes the value beyond 32 bits, which catches a reader that cuts longs down
        // to int.
        if (type == typeof(long)) return (long)number << 33;
        // Eighths are exact in binary, so no rounding is involved.
        if (type == typeof(float)) return number / 8f;
        if (type == typeof(bool)) return true;
        if (type == typeof(DateTime)) return new DateTime(2026, 12, 26, 5, 30, number % 60);
        if (type == typeof(TimeSpan)) return TimeSpan.FromSeconds(-number);
        if (type == typeof(IntRange)) return new IntRange(3, number);
        if (type == typeof(Morvia.Core.Data.StringList)) return new Morvia.Core.Data.StringList { List = ["a", $"{number}"] };
        if (type.IsEnum) return Enum.GetValues(type).GetValue(Enum.GetValues(type).Length - 1)!;
        // Whatever is left must be a generic list. A new kind of member needs its own branch
        // above, or this cast or the type argument below fails.
        var list = (IList)Activator.CreateInstance(type)!;
        for (var i = 0; i < 3; i++) list.Add(Value(type.GenericTypeArguments[0], ref number));
        return list;
    }

    private static byte[] Write<TRow>(List<TRow> rows)
    {
        var bytes = new MemoryStream();
        TableFile.Write(bytes, rows);
        return bytes.ToArray();
    }
}
