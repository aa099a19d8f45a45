namespace ZarnGame.Server;

// Work for later. What a transaction schedules is dropped if it is rolled back.
public sealed partial class GameServer
{
    private readonly PriorityQueue<ServerTimer, (TimeSpan Due, long Sequence)> timers = new();
    private long timersCreated;

    private TimeSpan TimeToNextTimer => timers.TryPeek(out var next, out _) ? next.Due - Uptime : TimeSpan.MaxValue;

    /// <summary>Runs work in a transaction of its own, once the running one has been kept.</summary>
    public void Post(Action work) => PostOutside(() => Transact(work));

    /// <summary>Runs work in a transaction of its own after the delay. For times of day and dates, see <see cref="CalendarJob"/>.</summary>
    public ServerTimer After(TimeSpan delay, Action work)
    {
        var timer = new ServerTimer(this, Uptime + delay, work);
        var sequence = timersCreated++;
        WhenKept(() => timers.Enqueue(timer, (timer.Due, sequence)));
        return timer;
    }

    /// <summary>
    /// Runs slow work on the thread pool, then <paramref name="done"/> in a transaction on the loop. The work must not touch the server's state;
    /// it draws from a random source of its own. If it throws, the exception is logged and <paramref name="failed"/> runs instead.
    /// </summary>
    public void RunInBackground<T>(Func<T> work, Action<T> done, Action? failed = null) =>
        StartBackgroundWork(work, result => Transact(() => done(result)), () => Transact(() => failed?.Invoke()));

    /// <summary>Like <see cref="RunInBackground"/>, but the callbacks run outside a transaction.</summary>
    internal void StartBackgroundWork<T>(Func<T> work, Action<T> done, Action failed)
    {
        var ownContext = Context.WithRandom(RandomGenerator.Instance.Branch());
        WhenKept(Options.RunsBackgroundWorkInline ? Work : () => Task.Run(Work));

        void Work()
        {
            try
            {
                using var entered = ownContext.Enter();
                var result = work();
                Enqueue(() => done(result));
            }
            catch (Exception fault)
            {
                Options.Log.Error($"Background work of the server failed: {fault}");
                Enqueue(failed);
            }
        }
    }

    /// <summary>Like <see cref="Post"/>, but the work runs outside a transaction.</summary>
    internal void PostOutside(Action work) => WhenKept(() => Enqueue(work));

    private void WhenKept(Action action)
    {
        if (transaction == null) action();
        else transaction.WhenKept.Add(action);
    }

    private void RunDueTimers()
    {
        var now = Uptime;
        // A timer that is set meanwhile waits for the next batch, so that one without delay can't hold the loop.
        var firstNew = timersCreated;
        while (timers.TryPeek(out var timer, out var order) && order.Due <= now && order.Sequence < firstNew)
        {
            timers.Dequeue();
            if (timer.Work is { } work) Transact(work);
        }
    }
}
