namespace ZarnGame.Server;

/// <summary>The efforts by run and union. A union gets its record with its first fight.</summary>
public sealed class UnionEfforts : RecordTable<string, UnionEffort>, IReplayKeeper
{
    public UnionEfforts() : base("union_efforts") => Index("run", static effort => effort.RunKey);

    /// <summary>Those of the current runs.</summary>
    public IEnumerable<int> ListedReplays =>
        from kind in Server.All<UnionActivity>()
        let run = kind.Current
        where run != null
        from effort in PeekAll($"WHERE run = {run.Key}")
        from key in effort.BossFights.Select(static fight => fight.brKey).Concat(effort.Battles.Select(static battle => battle.brRecKey))
        select key;

    /// <summary>For reading only.</summary>
    public UnionEffort? Peek(ActivityRun run, int unionKey) => Peek(KeyOf(run, unionKey));

    public UnionEffort? Find(ActivityRun run, int unionKey) => Find(KeyOf(run, unionKey));

    public UnionEffort Open(ActivityRun run, UnionRecord union) => Find(run, union.Key) ?? Put(KeyOf(run, union.Key), new UnionEffort
    {
        RunKey = run.Key, Union = new() { UnionKey = union.Key, Name = union.Settings.Name, IconName = union.Settings.IconName },
    });

    /// <summary>All of a run, for reading only, after the computer members have caught up.</summary>
    public List<UnionEffort> Of(ActivityRun run)
    {
        Get<ComputerFighters>().CatchUp(run);
        return KeysOf(run).ConvertAll(key => Peek(key)!);
    }

    public List<string> KeysOf(ActivityRun run) => Keys($"WHERE run = {run.Key} ORDER BY key");

    /// <summary>The union as it is now, or as it was if it has been dissolved.</summary>
    public UnionDBEntity UnionOf(UnionEffort effort) => Get<Unions>().Peek(effort.UnionKey)?.Settings ?? effort.Union;

    private static string KeyOf(ActivityRun run, int unionKey) => $"{run.Key}/{unionKey}";
}
