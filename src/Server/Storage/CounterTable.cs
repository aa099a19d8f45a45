using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>Named numbers that survive a restart: serial numbers, seeds, the time up to which something is settled.</summary>
public sealed class CounterTable() : RecordTable<string, CounterTable.Counter>("counters")
{
    public long? ValueOf(string name) => Peek(name)?.Value;

    public void Set(string name, long value) => Put(name, new Counter { Value = value });

    /// <summary>Adds 1 and returns the new value; the first call returns 1.</summary>
    public long Next(string name) => ++(Find(name) ?? Put(name, new Counter())).Value;

    /// <summary>What was settled ahead is settled until now. Serial numbers and seeds never get as large as a time's ticks.</summary>
    internal override void MoveBack(FutureTimes future)
    {
        foreach (var counter in FindAll($"")) counter.Value = Math.Min(counter.Value, future.Now.Ticks);
    }

    [ProtoContract]
    public sealed class Counter
    {
        [ProtoMember(1)] public long Value { get; set; }
    }
}
