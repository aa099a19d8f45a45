/*
 * Opens the runs of all kinds of union activity and keeps track of which run of each kind is
 * current. OnStart and Settle both lead to OpenDueRuns, which compares the open row of the tables
 * with the current run and calls Open if a newer one is due. Open mails what is left of the old
 * run, has the kind set up the new one, stores it and then moves the counter that CurrentOf reads.
 * The two hooks add the current runs to what players and unions are sent.
 */
using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>The calendar of the union activities. It opens each run when its time has come; one that passed while the server was off never exists.</summary>
public sealed class UnionActivities : CalendarJob, IStartHook, IPlayerDataHook, IUnionDataHook
{
    private const string RewardMail = "UnionActivityReward";

    public override bool SkipsMissedDates => true;

    /// <summary>Copies of the current runs.</summary>
    public Dictionary<EUnionActivityType, UnionActivityDBEntity> Current => Kinds.Select(static kind => kind.Current).OfType<ActivityRun>()
        .ToDictionary(static run => run.Record.activityType, static run => Serializer.DeepClone(run.Record));

    /// <summary>The keys of each kind's runs, the oldest first.</summary>
    public Dictionary<EUnionActivityType, List<int>> History =>
        Kinds.ToDictionary(static kind => kind.Type, kind => Runs.Keys($"WHERE type = {(int)kind.Type} ORDER BY key"));

    private IReadOnlyList<UnionActivity> Kinds => Server.All<UnionActivity>();

    private ActivityRunTable Runs => Get<ActivityRunTable>();

    /// <summary>
    /// The earliest next start among all rows; with an empty table it is DateTime.MaxValue, so
    /// nothing falls due.
    /// </summary>
    public override DateTime NextAfter(DateTime time) =>
        UnionActivityExcelManager.Instance.GetList().Select(row => row.NextStartAfter(time)).DefaultIfEmpty(DateTime.MaxValue).Min();

    public override void Settle(DateTime due) => OpenDueRuns();

    public void OnStart() => OpenDueRuns();

    public void AddToPlayerData(Account account, PlayerData view)
    {
        view.currentUnionActivity = Current;
        // Without a current shopping run the two shopping fields of the view are left alone.
        if (Get<ShoppingEvent>() is not { Current: { } run } shopping) return;
        view.unionShoppingActivity = Serializer.DeepClone(run.Shopping);
        view.myPlayRecordList = shopping.FightsOf(account, run);
    }

    /// <summary>
    /// A run in which the union hasn't fought has no entry.
    /// </summary>
    public void AddToUnionData(UnionData view) => view.activityFighters = Kinds.Select(static kind => kind.Current).OfType<ActivityRun>()
        .Select(run => Get<UnionEfforts>().Peek(run, view.unionDB!.UnionKey)).OfType<UnionEffort>()
        .ToDictionary(static effort => effort.RunKey, static effort => effort.Fighters);

    /// <summary>
    /// The counter holds the key of the latest run, and has no value before the first.
    /// </summary>
    internal ActivityRun? CurrentOf(EUnionActivityType type) => Get<CounterTable>().ValueOf(CounterOf(type)) is { } key ? Runs.Peek((int)key) : null;

    private static string CounterOf(EUnionActivityType type) => $"union-activities/{type}";

    private void OpenDueRuns()
    {
        foreach (var kind in Kinds)
        {
            // A record that is built in a row's rest interval would finish a whole cycle late.
            var row = UnionActivityExcelManager.Instance.GetList().Find(row => row.activityType == kind.Type && row.GetIsOpen(Now));
            // A restart during a run finds an equal start time and opens nothing. Without a
            // current run the comparison with null is false, so the first run is opened.
            if (row != null && new UnionActivityDBEntity(row) is var record && !(kind.Current?.Record.startTime >= record.startTime)) Open(kind, record);
        }
    }

    private void Open(UnionActivity kind, UnionActivityDBEntity record)
    {
        // This must be read before the counter is set below, because Current would then return the
        // new run.
        var previous = kind.Current;
        if (previous != null) MailUnclaimedRewards(kind, previous);

        // The key comes before SetUp, which builds the keys of the shopping data and the stages
        // from it.
        record.Key = Runs.NextKey();
        var run = new ActivityRun { Record = record, Seed = RandomGenerator.Instance.Next(), PlayedUntil = record.startTime };
        kind.SetUp(run, previous);
        Runs.Put(record.Key, run);
        // The counter moves last, so that it points to a run that is already in the table.
        Get<CounterTable>().Set(CounterOf(kind.Type), record.Key);
    }

    /// <summary>Only the rewards of the current run can be claimed.</summary>
    private void MailUnclaimedRewards(UnionActivity kind, ActivityRun run)
    {
        // People holds only those who have fought in the run; keys without an account are passed
        // over.
        foreach (var person in run.People.Keys.Select(Accounts.Find).OfType<Account>())
        {
            if (kind.TakeUnclaimed(run, person) is { Count: > 0 } rewards) Get<PostOffice>().SendRewards(person.Key, RewardMail, rewards);
            // The record goes whether or not there was a mail, but only after TakeUnclaimed has
            // read it.
            person.Data.unionActivityLeaderboardRewardData?.Remove(run.Key);
        }
    }
}
