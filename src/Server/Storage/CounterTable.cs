using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>Named numbers that survive a restart: serial numbers, seeds, the time up to which something is settled.</summary>
public sealed class CounterTable() : RecordTable<string, CounterTable.Counter>("counters")
{
    private static readonly long EarliestTime = new DateTime(1900, 1, 1).Ticks;

    private protected override bool HasTimes => true;

    public long? ValueOf(string name) => Peek(name)?.Value;

    public void Set(string name, long value) => Put(name, new Counter { Value = value });

    /// <summary>Adds 1 and returns the new value; the first call returns 1.</summary>
    public long Next(string name) => ++(Find(name) ?? Put(name, new Counter())).Value;

    /// <summary>Serial numbers and seeds never get as large as a time's ticks. What is settled until a time is settled until the last right one, too.</summary>
    private protected override void Correct(Counter counter, TimeCorrection correction)
    {
        if (counter.Value > EarliestTime && new DateTime(counter.Value) is var time && correction.Concerns(time))
            counter.Value = Math.Max(correction.Move(time).Ticks, correction.Known.Ticks);
    }

    [ProtoContract]
    public sealed class Counter
    {
        [ProtoMember(1)] public long Value { get; set; }
    }
}
