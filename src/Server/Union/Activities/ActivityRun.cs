using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>A stored run of an activity. Its shopping data or its war has the same key as the run.</summary>
[ProtoContract]
public sealed class ActivityRun
{
    /// <summary>A stage's key is its run's key times this, plus its place from 1.</summary>
    private const int StageKeysPerRun = 100;

    [ProtoMember(1, IsRequired = true)] public UnionActivityDBEntity Record { get; set; } = new();

    /// <summary><c>null</c> unless this is a shopping event.</summary>
    [ProtoMember(2)] public ShoppingActivityDBEntity? Shopping { get; set; }

    /// <summary><c>null</c> unless this is a territory war.</summary>
    [ProtoMember(3)] public UnionActivity_TerritoryEventData? War { get; set; }

    /// <summary>Decides when the computer members fight, and how well.</summary>
    [ProtoMember(4)] public int Seed { get; set; }

    /// <summary>The computer members' fights up to this time are stored.</summary>
    [ProtoMember(5)] public DateTime PlayedUntil { get; set; }

    /// <summary>The people who have fought in it, each with their union.</summary>
    [ProtoMember(6)] public Dictionary<string, int> People { get; set; } = [];

    public int Key => Record.Key;

    public static int RunKeyOf(int stageKey) => stageKey / StageKeysPerRun;

    public int StageKeyAt(int index) => Key * StageKeysPerRun + index + 1;
}
