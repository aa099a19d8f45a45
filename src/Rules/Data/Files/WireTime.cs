/*
 * Decodes the nested messages that hold dates and time spans. ReadTicks reduces count and unit to
 * ticks, which are a span as they stand and a date when added to the Unix epoch.
 */
namespace Morvia.Game.Entity;

/// <summary>Reads times as the serialiser stores them: a count and its unit.</summary>
internal static class WireTime
{
    /// <summary>
    /// The two extremes are matched first, because adding the epoch to them would leave the range
    /// of DateTime.
    /// </summary>
    public static DateTime ReadDateTime(ReadOnlySpan<byte> bytes) => ReadTicks(bytes) switch
    {
        long.MinValue => DateTime.MinValue,
        long.MaxValue => DateTime.MaxValue,
        long ticks => new DateTime(DateTime.UnixEpoch.Ticks + ticks),
    };

    public static TimeSpan ReadTimeSpan(ReadOnlySpan<byte> bytes) => new(ReadTicks(bytes));

    private static long ReadTicks(ReadOnlySpan<byte> bytes)
    {
        const int Extreme = 15;
        long count = 0;
        // A field that is absent keeps its zero, so a message without a unit counts days.
        var unit = 0;
        var wire = new WireReader(bytes);
        while (wire.NextField() is > 0 and int field)
            switch (field)
            {
                case 1:
                    // The count is zigzag-coded, with its sign in the lowest bit: 3 gives 1 ^ -1 =
                    // -2, and 4 gives 2.
                    var folded = (ulong)wire.ReadLong();
                    count = (long)(folded >> 1) ^ -(long)(folded & 1);
                    break;
                case 2: unit = wire.ReadInt(); break;
                default: wire.Skip(); break;
            }
        return unit switch
        {
            0 => count * TimeSpan.TicksPerDay,
            1 => count * TimeSpan.TicksPerHour,
            2 => count * TimeSpan.TicksPerMinute,
            3 => count * TimeSpan.TicksPerSecond,
            4 => count * TimeSpan.TicksPerMillisecond,
            5 => count,
            Extreme => count < 0 ? long.MinValue : long.MaxValue,
            _ => throw new InvalidDataException($"a time is counted in the unknown unit {unit}"),
        };
    }
}
