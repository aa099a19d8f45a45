using System.Collections.Concurrent;

namespace ZarnGame.Server;

/// <summary>
/// The game's server. One thread owns all its state: a <see cref="ServerThread"/>, or a test that calls <see cref="Step"/>. Other threads only
/// add to its queue.
/// </summary>
public sealed partial class GameServer : IDisposable
{
    /// <summary>Bounds how long the first answer of a batch waits for the shared commit.</summary>
    private const int BatchSize = 64;

    private readonly ConcurrentQueue<Action> queue = new();
    private readonly ManualResetEventSlim workArrived = new(initialState: false, spinCount: 0);
    private readonly long startTimestamp;
    private bool hasStarted;

    /// <summary>Opens the data folder. The content is loaded by the first step.</summary>
    /// <exception cref="StorageException">The folder is in use, or its database is damaged or of a newer version.</exception>
    public GameServer(ServerOptions options)
    {
        Options = options;
        Clock = new CorrectedClock(options.Clock);
        Context = new GameContext(Clock, options.Seed, new TableSet()) { Log = options.Log };
        startTimestamp = Clock.GetTimestamp();
        CreateServices();
        Accounts = Get<AccountTable>();
        Presence = Get<Presence>();
        Database = new Database(options.DataFolder);
    }

    public ServerOptions Options { get; }

    /// <summary>The server's own clock, random source, log and tables. The loop enters it.</summary>
    public GameContext Context { get; }

    public AccountTable Accounts { get; }

    public Presence Presence { get; }

    /// <summary>Where listeners hand in their links.</summary>
    public ILinkAcceptor Acceptor => Get<Connections>();

    /// <summary>The server's local time, which is also what <see cref="TimeControl.GetNowTime"/> returns on the loop.</summary>
    public DateTime Now => Clock.GetLocalNow().DateTime;

    /// <summary>The time since the start. Unlike <see cref="Now"/> it never jumps, not even when the machine has slept.</summary>
    public TimeSpan Uptime => Clock.GetElapsedTime(startTimestamp);

    internal CorrectedClock Clock { get; }

    internal Database Database { get; }

    /// <summary>Does all the work that is due now.</summary>
    /// <exception cref="StorageException">The database can't be written. Nothing unsaved was sent, and the server must be disposed.</exception>
    public void Step()
    {
        do
            RunBatch();
        while (!queue.IsEmpty);
    }

    /// <summary>Drops all clients and closes the database. Nothing is saved here, so a stop is no different from a crash.</summary>
    public void Dispose()
    {
        Get<Connections>().CloseAll();
        Database.Dispose();
    }

    /// <summary>Adds work to the loop from any thread. It runs outside a transaction.</summary>
    internal void Enqueue(Action work)
    {
        queue.Enqueue(work);
        workArrived.Set();
    }

    /// <summary>Sleeps until there is work. Wakes at least once a second, because the calendar follows a clock that can be set.</summary>
    internal void WaitForWork()
    {
        workArrived.Reset();
        if (queue.IsEmpty) workArrived.Wait((int)Math.Ceiling(Math.Clamp(TimeToNextTimer.TotalMilliseconds, 0, 1000)));
    }

    internal void RunBatch()
    {
        using var entered = Context.Enter();
        RunDueWork();
        EndBatch();
    }

    /// <summary>What nobody is told of yet shares a later batch's commit, unless the loop comes to rest.</summary>
    internal void EndBatch()
    {
        if (outbox.Count > 0 || queue.IsEmpty) CommitAndSend();
    }

    /// <summary>A batch without its commit.</summary>
    internal void RunDueWork()
    {
        StartOnce();
        FollowClock();
        Get<ServerCalendar>().SettleDueJobs();
        RunDueTimers();
        // Work that posts itself again waits for the next batch, so that the others' answers don't wait for its end.
        for (var i = Math.Min(BatchSize, queue.Count); i > 0 && queue.TryDequeue(out var work); i--) work();
    }

    /// <summary>The players' games know the old time and the old records, so they log in again.</summary>
    private void FollowClock()
    {
        if (!Get<ServerClock>().Follow()) return;
        Transact(Get<ServerCalendar>().OnStart);
        Get<Connections>().DropAll("the clock was set");
    }

    private void StartOnce()
    {
        if (hasStarted) return;
        hasStarted = true;
        Context.Tables = Options.Tables ?? GameContent.Tables;
        TransactOrThrow(() =>
        {
            foreach (var table in All<RecordTable>()) table.CreateSchema();
        });
        Get<ServerClock>().Follow();
        foreach (var hook in All<IStartHook>()) Transact(hook.OnStart);
    }
}
