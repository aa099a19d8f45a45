/*
 * Queues jobs by due date, and by their place in the list where dates are equal. OnStart fills the
 * queue from the stored counters. SettleDueJobs then takes out what is due, prepares and settles
 * it in two transactions, and queues the job's next date.
 */
namespace ZarnGame.Server;

/// <summary>Runs the <see cref="CalendarJob"/>s in the order of their dates, and stores how far each is settled.</summary>
internal sealed class ServerCalendar : ServerService, IStartHook
{
    private static readonly TimeSpan RetryDelay = TimeSpan.FromMinutes(1);

    private readonly PriorityQueue<int, (DateTime Due, int Job)> dueJobs = new();

    private IReadOnlyList<CalendarJob> Jobs => Server.All<CalendarJob>();

    public void OnStart()
    {
        var counters = Get<CounterTable>();
        dueJobs.Clear();
        for (var job = 0; job < Jobs.Count; job++)
        {
            if (counters.ValueOf(CounterOf(job)) == null) counters.Set(CounterOf(job), Now.Ticks);
            Schedule(job, Jobs[job].NextAfter(new DateTime(counters.ValueOf(CounterOf(job))!.Value)));
        }
    }

    public void SettleDueJobs()
    {
        var now = Now;
        while (dueJobs.TryPeek(out int job, out var entry) && entry.Due <= now)
        {
            dueJobs.Dequeue();
            var next = DateTime.MaxValue;
            // A failed job stays out of the queue until its retry, so the others go on; the retry
            // starts with Prepare again.
            if (Server.Transact(() => Prepare(job, entry.Due, now)) && Server.Transact(() => { next = Settle(job, entry.Due, now); })) Schedule(job, next);
            else Server.After(RetryDelay, () => Schedule(job, entry.Due));
        }
    }

    private void Prepare(int job, DateTime due, DateTime now)
    {
        if (!Jobs[job].SkipsMissedDates || Jobs[job].NextAfter(due) > now) Jobs[job].Prepare(due);
    }

    /// <returns>The job's next date.</returns>
    private DateTime Settle(int job, DateTime due, DateTime now)
    {
        var next = Jobs[job].NextAfter(due);
        if (next <= due) throw new InvalidOperationException($"{CounterOf(job)} has no later date after {due:s}.");
        // A skipped date stores nothing. With a daily job due on Monday and now late Wednesday,
        // Monday and Tuesday only lead on to Wednesday.
        if (Jobs[job].SkipsMissedDates && next <= now) return next;
        Jobs[job].Settle(due);
        Get<CounterTable>().Set(CounterOf(job), due.Ticks);
        return next;
    }

    private void Schedule(int job, DateTime due) => dueJobs.Enqueue(job, (due, job));

    /// <summary>
    /// Renaming a job's class loses its counter, so it would start afresh from now.
    /// </summary>
    private string CounterOf(int job) => $"calendar/{Jobs[job].GetType().Name}";
}
